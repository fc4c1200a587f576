import { SERVICE_TYPES } from '@/api';
import { callSafely } from '@/api/failures';
import { Sender } from '@/common/requests/Sender';
import { serviceNow, toMoment } from '@/platform/clocks';
import type { Maybe } from '@/stores/records';
import { refreshPrices } from './PricePreview';
import { payments } from './payments';

interface Cancelling {
  /** What pays the order. */
  keys: readonly string[];
  /** As the service says. */
  isCancelled(): Promise<boolean>;
  onCancelled?(): void;
  /** She hasn't asked for it: by the phone's clock, its time has run out. */
  timeUp?: Maybe<string | number>;
}

/** Not while it is being paid. Whatever comes of it, all that shows the order asks how it stands. */
export function cancelOrder(
  order_id: Maybe<string>,
  { keys, isCancelled, onCancelled = () => {}, timeUp }: Cancelling,
): void {
  const send = () =>
    new Promise<void>((resolve) => {
      new Sender().mutate(
        SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER,
        { input: { order_id } },
        {
          isDone: isCancelled,
          onDone() {
            callSafely(onCancelled);
            resolve();
          },
          onFailure: () => resolve(),
          // It refuses without a word.
          failureText: timeUp ? null : '暂时无法取消订单，请稍后再试',
        },
      );
    });
  async function cancel() {
    if (timeUp) {
      if (await isCancelled()) return callSafely(onCancelled);
      // That answer has told how far the phone's clock is off.
      if (toMoment(timeUp) > serviceNow()) return;
    }
    await send();
  }
  payments.hold(keys, () => cancel().finally(refreshPrices));
}
