/*
 * Fills a member's account with as many sample orders as the flag says, in varied states and 20
 * hours apart. They go through `addMallOrder`, `ship` and `refund` like real ones, so their prices
 * and scans follow the same rules.
 */
import range from 'lodash/range';
import { hoursAgo } from '../../core/dates';
import { nth } from '../../core/nth';
import { seedFlag, type World } from '../../core/World';
import { inSampleSize } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { addMallOrder, refund, ship } from './mallOrders';

export const mallOrderCount = seedFlag('mallOrders', [0, 3, 10, 25]);

const FIRST_ID = 8001;
const NEWEST_STATES = ['unpaid', 'ready', 'shipped'];
const OLDER_STATES = ['complete', 'refunded', 'cancelled'];
const CONTENTS = [
  ['104'],
  ['101', '113'],
  ['107', '108', '110', '114', '115'],
  ['103'],
  ['106', '111'],
];

/** The member's, from the newest on. */
export function seedMallOrders(customer: Customer, world: World) {
  if (customer.kind !== 'member') return;
  for (const place of range(mallOrderCount.of(world)).reverse()) {
    // Places 0 to 2 take the newest states; the older ones start at place 3.
    const state = NEWEST_STATES[place] ?? nth(OLDER_STATES, place);
    const age = place * 20;
    const id = String(FIRST_ID + place);
    const order = addMallOrder(customer, nth(CONTENTS, place).map(inSampleSize), {
      fields: { id, created_at: hoursAgo(age), shipping_address: customer.shipping_address },
    });
    order.isCancelled = state === 'cancelled';
    if (state === 'unpaid' || order.isCancelled) continue;

    // Paid 0.05 hours, or three minutes, after it was made.
    Object.assign(order, { isCharged: true, successful: true, paid_at: hoursAgo(age - 0.05) });
    order.payment = {
      id,
      gateway: nth(['wechat_native', 'alipay_native'], place),
      state: 'complete',
    };
    // At place 3 the order is 60 hours old, was sent 54 hours ago and arrived 24 hours ago. A
    // refunded order is delivered first, too.
    if (state === 'shipped') ship(order);
    else if (state !== 'ready') ship(order, hoursAgo(age - 6), hoursAgo(age - 36));
    if (state === 'refunded') refund(order);
  }
}
