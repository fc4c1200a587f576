import { oncePer } from '../../core/oncePer';
import { records, seedFlag, type World } from '../../core/World';
import { seedIdentity } from '../account/identitySeeds';
import { seedProductPage } from '../product/productSeeds';
import { type Customer, newCustomer, sampleCustomers } from './sampleCustomers';

/** "incomplete": the sample member has never told her waist and hip. */
export const measures = seedFlag('measures', ['complete', 'incomplete']);

const worlds = new WeakMap<Customer, World>();

export const worldOf = (customer: Customer) => worlds.get(customer) as World;

/** "none": the sample member has never told an address. */
export const addressSeed = seedFlag('address', ['known', 'none']);

export const customersOf = records((world): Customer[] => {
  const samples = sampleCustomers();
  if (measures.of(world) === 'incomplete') {
    samples.member.style = { ...samples.member.style, waist_size: null, hip_size_inches: null };
  }
  seedIdentity(samples, world);
  seedProductPage(samples.member, world);
  for (const customer of Object.values(samples)) worlds.set(customer, world);
  if (addressSeed.of(world) === 'none') samples.member.shipping_address = null;
  return Object.values(samples);
});

export const findCustomer = (world: World, telephone: string) =>
  customersOf(world).find((customer) => customer.simple_telephone === telephone);

/** A deleted customer's id is never given again. */
const idsOf = records(() => ({ last: 1003 }));

export function addCustomer(world: World, telephone: string | null): Customer {
  const customer = newCustomer(String(++idsOf(world).last), telephone);
  worlds.set(customer, world);
  customersOf(world).push(customer);
  return customer;
}

/** Records that each customer has for herself, made at their first use. A seed makes new customers. */
export const customerRecords = <Records>(make: (customer: Customer, world: World) => Records) =>
  oncePer((customer: Customer) => make(customer, worldOf(customer)));
