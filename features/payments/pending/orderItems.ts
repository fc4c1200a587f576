import { sumYuan } from '@/common/yuan';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import type { Member } from '@/stores/records';

export type OrderItem = Member<PendingOrder, 'line_items'>;

/** Lines of other kinds than products come without the field. */
export const getOrderItems = (order: PendingOrder) =>
  (order.line_items ?? []).filter((line) => 'amount' in line);

export const getItemsTotal = (order: PendingOrder) =>
  sumYuan(...getOrderItems(order).map(({ amount }) => amount));

/** A line whose product isn't in the order's tote adds none. */
export const getToteProductIds = (order: PendingOrder) =>
  getOrderItems(order).flatMap(({ product }) => {
    const item = order.tote?.tote_products?.find(
      (held) => product && held.product?.id === product.id,
    );
    return item?.id ? [String(item.id)] : [];
  });
