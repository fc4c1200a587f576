import { seedFlag, type World } from '../../core/World';
import type { Customer, CustomerKind } from '../customers/sampleCustomers';

/** Of the seeded customer: she has none, as after a WeChat sign-in, or one that starts with "+86". */
export const telephoneSeed = seedFlag('telephone', ['plain', 'none', 'prefixed']);

/** The seeded customer has never proved who she is, and a tote order asks for that. */
export const isUnverified = seedFlag('unverified', [false, true]);

export const owesProof = (world: World, customer: Customer) =>
  isUnverified.of(world) && !customer.identity_verified;

export function seedIdentity(samples: Record<CustomerKind, Customer>, world: World) {
  const customer = samples[world.flags.customer as CustomerKind] ?? samples.member;
  if (isUnverified.of(world)) customer.identity_verified = false;
  if (telephoneSeed.of(world) === 'prefixed') customer.telephone = `+86${customer.telephone}`;
  if (telephoneSeed.of(world) === 'none') {
    Object.assign(customer, { telephone: null, simple_telephone: null });
  }
}
