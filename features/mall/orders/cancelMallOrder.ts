import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { mallOrdersChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { cancelOrder } from '@/features/payments/kit/cancelOrder';
import type { Maybe } from '@/stores/records';

async function isCancelled(id: Maybe<string>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id });
  if (!order) throw NETWORK_MESSAGE;
  return order.mall_order_state === 'canceled';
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
      onCancelled?.();
      mallOrdersChanged();
    },
    timeUp,
  });
}
