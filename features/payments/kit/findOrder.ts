import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import type { Found, PaymentAttempt } from './Flow';

/** How the attempt's order stands. */
export async function findOrder({ order: known }: Pick<PaymentAttempt, 'order'>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id: known?.id });
  return {
    standing: toStanding(order),
    message: order?.payment_error_message,
    tip: order?.free_service_fee_tip,
  };
}

type Order = { successful?: unknown; payment_failed?: unknown } | null;

export function toStanding(order: Order): Found['standing'] {
  // One that was made is never gone: this answer says nothing, and may go on saying so.
  if (!order) return 'unmade';
  if (order.successful) return 'paid';
  return order.payment_failed ? 'closed' : 'open';
}
