import { useEffect, useState } from 'react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import type { Maybe } from '@/stores/records';
import { MallPayment, type OrderInput } from './MallPayment';

/** The payment of the screen's order, and the two ways to the chooser of payment types. */
export function useMallPayment(navigation: AppNavigation) {
  const [payment] = useState(
    () =>
      new MallPayment({
        onPaid: (id) => navigation.replace('MallPaymentSuccess', { id }),
        goBack: () => navigation.goBack(),
      }),
  );
  useEffect(payment.open, []);

  function choose(price: Maybe<number>, pay: () => void) {
    if (!payment.canPay) return;
    showPaymentTypePanel({
      price: price ?? 0,
      type: payment.paymentMethod,
      changeType: (type) => {
        payment.paymentMethod = type;
      },
      pay,
    });
  }

  return {
    payment,
    payNewOrder: (price: Maybe<number>, input: OrderInput) =>
      choose(price, () => payment.create(input)),
    payLoadedOrder: () => choose(payment.order?.summary?.total_amount, () => payment.payAgain()),
  };
}
