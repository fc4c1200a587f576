/*
 * Connects mall orders to the API and to the actions that steer them by hand. Each action first
 * looks for an order of the steered customer in the state it needs, then ships, delivers, refunds
 * or retimes it.
 */
import type { Area } from '../../core/Area';
import { hoursAgo, secondsFromNow } from '../../core/dates';
import { HttpError } from '../../core/HttpError';
import type { World } from '../../core/World';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { type Order, orderSeeds, ordersOf } from '../payments/orders';
import { createMallOrder, mallStateOf, refund, ship } from './mallOrders';
import { previewMallOrder } from './reckonMallOrder';
import { mallOrderCount, seedMallOrders } from './sampleMallOrders';

// Runs on import, so loading this module is what adds the mall orders to the seeding.
orderSeeds.push(seedMallOrders);

/** The order with this id, or the newest, if it is in that state. */
function steered(world: World, id: unknown, state: string): Order {
  const order = ordersOf(steeredCustomer(world)).find(
    (known) => mallStateOf(known) === state && (!id || known.id === String(id)),
  );
  // An id in the wrong state counts as not found, so an unpaid order can't be shipped.
  if (!order) throw new HttpError(400, `There is no such order in the state ${state}.`);
  return order;
}

export const mallOrdering: Area = {
  flags: [mallOrderCount],

  resolvers: {
    Query: { preview_mall_order: forSignedIn(previewMallOrder) },
    Mutation: { CreateMallOrder: forSignedIn(createMallOrder) },
    Order: { mall_order_state: mallStateOf },
  },

  actions: {
    shipMallOrder: (world, { id }) => ship(steered(world, id, 'ready_for_ship')),
    // The undefined keeps the default pickup time of `ship`; the arrival time is what completes
    // the order.
    deliverMallOrder: (world, { id }) =>
      ship(steered(world, id, 'shipped'), undefined, hoursAgo(0)),
    refundMallOrder: (world, { id }) => refund(steered(world, id, 'complete')),
    timeMallOrder(world, { id, secondsLeft, polls }) {
      const order = steered(world, id, 'unpaid');
      if (polls !== undefined) order.terms.polls = Number(polls);
      // Only undefined keeps the deadline; 0 is a value and sets a new one.
      if (secondsLeft === undefined) return;
      order.expected_cancel_at = secondsFromNow(Number(secondsLeft));
    },
  },
};
