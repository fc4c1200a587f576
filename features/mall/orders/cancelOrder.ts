import { SERVICE_TYPES } from '@/api';
import { mallOrdersChanged } from '@/common/events/facts';
import { Sender } from '@/common/requests/Sender';
import { Payment } from '@/features/payments/kit/Payment';
import type { Maybe } from '@/stores/records';

/** Not while it is being paid. Whatever comes of it, her list loads again and shows how it stands. */
export function cancelOrder(order_id: Maybe<string>, onCancelled?: () => void) {
  const send = () =>
    new Promise<void>((resolve) => {
      const finish = () => {
        mallOrdersChanged();
        resolve();
      };
      new Sender().mutate(
        SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER,
        { input: { order_id } },
        {
          onAnswer({ CancelOrder: answer }) {
            if (answer?.success) onCancelled?.();
            finish();
          },
          onFailure: finish,
        },
      );
    });
  Payment.of(`order ${order_id}`).hold(send);
}
