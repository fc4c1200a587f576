import { timeIn } from '../../core/dates';
import { seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import type { ToteItem } from '../totes/Tote';
import { findTote } from '../totes/totesOf';
import { addItemOrder, handOver, toLine } from './itemOrders';
import type { Order } from './orders';

/** The member has kept garments of past totes and not yet paid: in one order, or in four. */
export const unpaidOrder = seedFlag<boolean | 'several'>('unpaidOrder', [false, true, 'several']);

/** She has bought two garments of her last tote. */
export const paidOrder = seedFlag('paidOrder', [false, true]);

/** How many paid orders she has besides. */
export const purchases = seedFlag('purchases', [0, 5, 10, 25]);

export function sampleItemOrders(customer: Customer, world: World) {
  if (customer.kind !== 'member') return;

  /** For the items at these places of a past tote, if the seed has that tote. */
  function owe(id: string, toteId: number, places: number[], alter?: (item: ToteItem) => void) {
    const tote = findTote(world, customer, toteId);
    if (!tote) return;
    const items = tote.tote_products.filter((_item, place) => places.includes(place));
    for (const item of items) alter?.(item);
    const fields = { id, created_at: tote.receivedAt };
    return addItemOrder(customer, { tote, items, isOwed: true, fields });
  }

  if (unpaidOrder.of(world) === 'several') {
    // Her reward credit covers it.
    owe('5004', 3003, [5], (item) => {
      item.transition_info = { modified_price: 49 };
    });
    owe('5003', 3004, [0], (item) => {
      item.product = { ...item.product, charge_scope: 'free_purchase', parts: [{ title: '腰带' }] };
    });
    const overdue = owe('5002', 3005, [0, 1]);
    const returned = findTote(world, customer, 3005)?.tote_products[2];
    if (overdue && returned) {
      overdue.overdue_surcharge_tips = '已产生24元滞还金，完成支付后不再增加';
      overdue.line_items?.push({ ...toLine(returned), amount: 0 });
    }
  }
  if (unpaidOrder.of(world)) owe('5001', 3006, [0]);

  // A garment each from the four totes before her last one, the oldest first; then three at once.
  const count = purchases.of(world);
  for (let age = count - 2; age >= 0; age--) {
    settle(owe(String(5201 + age), 3005 - (age % 4), [Math.floor(age / 4)]), 14 + age);
  }
  if (count > 0) settle(owe('5200', 3006, [3, 4, 5]), 13);
  if (paidOrder.of(world)) settle(owe('5100', 3006, [1, 2]), 13);
}

function settle(order: Order | undefined, daysAgo: number) {
  if (!order) return;
  const payment = { id: order.id, gateway: 'alipay_native', state: 'complete' };
  Object.assign(order, { successful: true, isCharged: true, paid_at: timeIn(-daysAgo), payment });
  handOver(order);
}
