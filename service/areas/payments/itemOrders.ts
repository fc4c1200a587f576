/*
 * Makes orders for tote items and settles what happens to the items once an order is paid.
 * `addItemOrder` links items and order through `itemsOf`, and both `ordersFor` and `handOver` rely
 * on that link.
 */
import type { Answer } from '../../core/Answer';
import { oncePer } from '../../core/oncePer';
import type { Customer } from '../customers/sampleCustomers';
import type { Tote, ToteItem } from '../totes/Tote';
import { addOrder, cancelOrder, type Order, type OrderTerms, ordersOf } from './orders';
import { billItems, TIERED_PLAN } from './priceItems';

/** The tote items that an order is for. */
export const itemsOf = oncePer((_order: Order): ToteItem[] => []);

/**
 * Matches by object identity, so the items must be the very objects the order was made with, not
 * copies.
 */
export const ordersFor = (customer: Customer, items: ToteItem[]) =>
  ordersOf(customer).filter((order) => itemsOf(order).some((item) => items.includes(item)));

export const toLine = (item: ToteItem): Answer<'ProductLineItem'> => ({
  __typename: 'ProductLineItem',
  product: item.product,
  size: item.product_size?.size,
  amount: item.transition_info.modified_price,
  is_gift: false,
});

/**
 * The order must already have `isCharged` set: it is among its own rivals below, and only that
 * flag makes `cancelOrder` pass over it.
 */
export function handOver(order: Order) {
  for (const item of itemsOf(order)) {
    item.transition_state = 'purchased';
    Object.assign(item, { product_item: { state: 'purchased' }, order, overdue_total_amount: 0 });
  }
  for (const rival of ordersFor(order.customer, itemsOf(order))) cancelOrder(rival);
}

interface Purchase extends Partial<OrderTerms> {
  tote: Tote;
  items: ToteItem[];
  code?: string;
}

export function addItemOrder(customer: Customer, { tote, items, code, ...terms }: Purchase) {
  const order = addOrder(customer, {
    subject: `购买衣箱商品（${items.length}件）`,
    type: 'ToteTransaction',
    bill: billItems(customer, items, code),
    // Weighs codes, prices and credit afresh at the time of the call.
    reckonAgain: (otherCode) => billItems(customer, items, otherCode),
    onPaid: handOver,
    ...terms,
    fields: {
      tote,
      line_items: items.map(toLine),
      operation_plans: [TIERED_PLAN],
      ...terms.fields,
    },
  });
  itemsOf(order).push(...items);
  return order;
}
