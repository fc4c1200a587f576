import { useRef } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { useAppReturn } from '@/common/useAppReturn';
import { rootStores } from '@/stores';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import type { PaymentType } from '../kit/PAYMENT_METHODS';
import { purchaseOverdraft } from '../kit/paymentService';

/** Returns the function that asks how she pays her debt. One repayment runs at a time. */
export function useRepayment(onRepaid: () => void) {
  const choosePayment = usePaymentChoice();
  const underWay = useRef<Promise<unknown> | null>(null);

  // The payment app may never answer.
  useAppReturn(() => {
    underWay.current = null;
  });

  async function repay(type: PaymentType) {
    const repayment = purchaseOverdraft(type);
    underWay.current = repayment;
    const outcome = await repayment;
    if (underWay.current === repayment) underWay.current = null;

    // A payment that she broke off needs no word.
    const refusal = outcome?.errors?.[0]?.message;
    if (refusal) rootStores.appStore.showToast(refusal, 'error');
    if (outcome?.errCode !== 0) return;
    onRepaid();
    DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
  }

  return () => {
    const price = Math.abs(rootStores.currentCustomerStore.balance ?? 0);
    if (!underWay.current) choosePayment({ price }, repay);
  };
}
