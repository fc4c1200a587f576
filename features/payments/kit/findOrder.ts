import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { ask } from '@/common/requests/ask';
import type { Found, PaymentAttempt } from './Flow';

/** Without an order no payment app has opened, so only her credit can have paid: for a price of 0. */
export const NOT_CHARGED: Found = { isPaid: false, hasFailed: true };

/** Whether the attempt's order has been paid. */
export async function findOrder({ order: known }: Pick<PaymentAttempt, 'order'>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id: known?.id });
  // An order that was made is never gone: this answer says nothing.
  if (!order) throw NETWORK_MESSAGE;
  return {
    isPaid: !!order.successful,
    hasFailed: !!order.payment_failed,
    message: order.payment_error_message,
    tip: order.free_service_fee_tip,
  };
}
