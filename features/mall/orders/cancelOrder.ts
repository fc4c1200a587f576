import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { mallOrdersChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { Sender } from '@/common/requests/Sender';
import { refreshPrices } from '@/features/payments/kit/PricePreview';
import { payments } from '@/features/payments/kit/payments';
import type { Maybe } from '@/stores/records';

async function isCancelled(id: Maybe<string>) {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id });
  if (!order) throw NETWORK_MESSAGE;
  return order.mall_order_state === 'canceled';
}

/** Not while it is being paid. Whatever comes of it, all that shows the order asks how it stands. */
export function cancelOrder(order_id: Maybe<string>, onCancelled?: () => void) {
  const send = () =>
    new Promise<void>((resolve) => {
      function finish() {
        mallOrdersChanged();
        refreshPrices();
        resolve();
      }
      new Sender().mutate(
        SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER,
        { input: { order_id } },
        {
          isDone: () => isCancelled(order_id),
          onDone() {
            onCancelled?.();
            finish();
          },
          onFailure: finish,
        },
      );
    });
  payments.hold([`order ${order_id}`], send);
}
