/*
 * Sends the mutation that puts a coupon on the tote cart and sorts its answer. A success stores
 * the returned cart and shows a toast; anything else, even an empty answer, goes to
 * `toastFirstError`. Both then call `couponsChanged` before `onDone`, so the caller goes on after
 * the change is announced.
 */
import { SERVICE_TYPES } from '@/api';
import { couponsChanged } from '@/common/events/facts';
import type { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { rootStores } from '@/stores';

/** Uses a coupon for the tote cart. `onDone` also follows a refusal, but not a failed request. */
export function applyCouponToTote(
  sender: Sender,
  { couponId, couponName }: { couponId: string; couponName: string },
  onDone: () => void,
) {
  const { appStore, toteCartStore } = rootStores;

  sender.mutate(
    SERVICE_TYPES.toteCart.MUTATION_APPLY_COUPON_TO_TOTE,
    { input: { customer_coupon_id: couponId } },
    {
      onAnswer({ ApplyCouponToToteCart: answer }) {
        if (answer?.success) {
          toteCartStore.updateToteCart(answer.tote_cart);
          appStore.showToastWithOpacity(`${couponName}使用成功`);
        } else toastFirstError(answer?.errors);
        couponsChanged();
        onDone();
      },
    },
  );
}
