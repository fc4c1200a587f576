import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import type { Maybe } from '@/stores/records';

/** Whether an order for tote items has been paid. */
export async function findItemOrder(id: Maybe<string>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id });
  // An answer without it proves nothing.
  if (!order) throw new Error(`The service doesn't tell of order ${id}.`);
  return {
    id,
    isPaid: !!order.successful,
    hasFailed: !!order.payment_failed,
    message: order.payment_error_message,
    tip: order.free_service_fee_tip,
  };
}
