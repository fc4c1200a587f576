import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { mallOrdersChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { cancelOrder } from '@/features/payments/kit/cancelOrder';
import { payments } from '@/features/payments/kit/payments';
import type { Maybe } from '@/stores/records';

async function isCancelled(id: Maybe<string>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id });
  if (!order) throw NETWORK_MESSAGE;
  return order.mall_order_state === 'canceled';
}

/** Of an order that is cancelled: whoever wants the same again orders anew. */
export function forgetPayments(id: Maybe<string>): void {
  for (const payment of payments.about([`order ${id}`])) payments.remove(payment);
}

export function cancelMallOrder(
  id: Maybe<string>,
  onCancelled?: () => void,
  timeUp?: Maybe<string>,
): void {
  cancelOrder(id, {
    keys: [`order ${id}`],
    isCancelled: () => isCancelled(id),
    onCancelled() {
      forgetPayments(id);
      onCancelled?.();
      mallOrdersChanged();
    },
    timeUp,
  });
}
