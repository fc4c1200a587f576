import { records, type World } from '../../core/World';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { subscriptionOf } from '../plans/plans';
import { withTotes } from '../plans/samplePlans';
import { noteTote } from '../referral/friends';
import { makeTote, type ToteOrder } from './makeTote';
import { sampleTotes } from './sampleTotes';
import type { Tote } from './Tote';

type Owner = Pick<Customer, 'id'>;

const FIRST_NEW_ID = 3101;

/** Everybody's totes, each customer's newest first. */
export const allTotes = records((world) =>
  customersOf(world).flatMap((customer) => sampleTotes(world, customer)),
);

export const totesOf = (world: World, { id }: Owner) =>
  allTotes(world).filter(({ customerId }) => customerId === id);

/** Ordered, and not yet back in the warehouse. */
export const currentTotesOf = (world: World, owner: Owner) =>
  totesOf(world, owner).filter(({ receivedAt }) => !receivedAt);

export const findTote = (world: World, owner: Owner, id: number | string | null | undefined) =>
  totesOf(world, owner).find((tote) => tote.id === Number(id));

/** One of her tote items, with its tote. */
export function findToteItem(world: World, owner: Owner, id: number | string) {
  return totesOf(world, owner)
    .flatMap((tote) => tote.tote_products.map((item) => ({ tote, item })))
    .find(({ item }) => item.id === Number(id));
}

/** The current totes that she ordered just after and just before this one. */
export function neighboursOf(world: World, tote: Tote): { newer?: Tote; older?: Tote } {
  const current = currentTotesOf(world, { id: tote.customerId });
  const place = current.indexOf(tote);
  return place < 0 ? {} : { newer: current[place - 1], older: current[place + 1] };
}

/** Makes a tote of a placed order, and takes it off her membership. */
export function placeTote(world: World, customer: Customer, order: ToteOrder): Tote {
  const all = allTotes(world);
  const tote = makeTote(Math.max(FIRST_NEW_ID, ...all.map(({ id }) => id + 1)), customer, order);
  tote.display_rate_incentive_guide = true;
  all.unshift(tote);
  noteTote(customer);

  const subscription = subscriptionOf(customer);
  if (subscription) {
    Object.assign(subscription, withTotes(Math.max(0, (subscription.totes_left ?? 0) - 1)));
    subscription.tote_entry_state = 'default';
  }
  return tote;
}
