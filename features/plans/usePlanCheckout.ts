import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { PaymentAttempt } from '@/features/payments/kit/Flow';
import { PAYMENT_METHODS } from '@/features/payments/kit/PAYMENT_METHODS';
import type { PayState } from '@/features/payments/kit/Payment';
import { messageOf } from '@/features/payments/kit/toastUnpaid';
import type { Unpaid } from '@/features/payments/kit/Unpaid';
import { useCheckout } from '@/features/payments/kit/useCheckout';
import { rootStores } from '@/stores';
import { type Pending, showPendingSuccess } from './parts/PendingSuccess';

const SUCCESS_MS = 800;

/** Whatever gives her another plan, or more of hers, waits for what is under way. */
export const HER_PLAN = 'her plan';

interface Options {
  /** In these states the app is covered. */
  covered?: readonly (PayState | 'paid')[];
  /** What the cover says, in place of an animation. */
  coverText?: string;
  leadOn(attempt: PaymentAttempt): void;
  onUnpaid?(ending: Unpaid): void;
}

/**
 * What the plan screens share in paying: the app is covered while the service confirms it, and once
 * the success has played she is led on. Use it in an `observer`.
 */
export function usePlanCheckout(
  navigation: ScreenProps<'JoinMember' | 'JoinMemberList' | 'ChangeMember'>['navigation'],
  key: 'plan' | 'planChange',
  { covered = ['checking'], coverText, leadOn, onUnpaid }: Options,
) {
  const { isSubscriber } = rootStores.currentCustomerStore;
  const [isDone, setIsDone] = useState(false);
  const firstType = PAYMENT_METHODS.type[isSubscriber ? 'WECHAT_NATIVE' : 'ALIPAY_NATIVE'];
  const page: Parameters<typeof useCheckout>[1] = {
    isRepeatable: true,
    getKeys: () => [HER_PLAN, key],
    onPaid(_news, attempt, success) {
      if (!navigation.isFocused()) return;
      setIsDone(true);
      setTimeout(() => {
        setIsDone(false);
        if (navigation.isFocused()) leadOn(attempt);
        else rootStores.appStore.showToast(success);
      }, SUCCESS_MS);
    },
    onUnpaid(ending) {
      const message = messageOf(ending);
      // A payment that she broke off brings no text.
      if (message) rootStores.appStore.showToast(message, 'error');
      onUnpaid?.(ending);
    },
  };
  const checkout = useCheckout(navigation, page, firstType);

  const cover = useRef<Pending>(undefined);
  const isCovered = isDone || covered.includes(checkout.state);
  useEffect(() => {
    if (!isCovered) return;
    cover.current = showPendingSuccess(coverText);
    return cover.current.hide;
  }, [isCovered]);
  useEffect(() => {
    if (isDone) cover.current?.playSuccess();
  }, [isDone]);

  // The cover has a spinner of its own. She may dismiss it.
  const isUnderWay = isDone || !checkout.isFree;
  const isBusy = isUnderWay && !rootStores.modalStore.modalVisible;
  return { checkout, payButton: { disabled: isUnderWay, isBusy } };
}
