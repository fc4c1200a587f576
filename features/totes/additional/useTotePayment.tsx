/*
 * Connects the payment of an additional tote to PayFlow. The constant `steps` supplies the
 * requests and the reaction to an outcome, and the hook keeps one flow for each mounted component.
 * startPay either pays at once or opens the panel of payment types first; the flow's state then
 * drives the waiting notice and is returned to the component.
 */
import { useEffect, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { useAppReturn } from '@/common/useAppReturn';
import { PAYMENT_METHODS, type PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { sendPayRequest } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { refreshTotes } from '../parts/refreshTotes';
import { PayFlow, type PaySteps } from './PayFlow';

const steps: PaySteps = {
  checkOut: (payment_method_id) =>
    mutate(SERVICE_TYPES.totesAdditional.MUTATION_CHECKOUT_EXTRA_TOTE, {
      input: { payment_method_id },
    }).then((data) => data.CheckoutAdditionalTote),
  openPaymentApp: sendPayRequest,
  askOrder: (id) =>
    ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id }).then(({ order }) => order),

  // Only PAID counts the purchase and refreshes the totes. With another status, the outcome's own
  // message takes precedence over the general 支付失败.
  onOutcome({ status, message }) {
    if (status === 'PAID') {
      AnalyticsTracker.onEvent({ id: 'tote_additional_purchase_success' });
      refreshTotes();
    } else if (message) rootStores.appStore.showToastWithOpacity(message);
    else rootStores.appStore.showToast('支付失败', 'error');
  },
};

/** The payment of an additional tote, which never goes through her contract; for an `observer`. */
export function useTotePayment() {
  // The initializer function makes the flow once, so re-renders in the middle of a payment keep
  // the same one.
  const [flow] = useState(() => new PayFlow(steps));
  // A ref, because a change of type needs no re-render here, and `pay` must read the latest choice
  // when it runs.
  const method = useRef<PaymentType>(PAYMENT_METHODS.type.DEFAULT_PAYMENT_NATIVE);
  const { payState, isBlocking } = flow;
  useAppReturn(() => flow.onAppReturn());
  // What showWaitingNotice returns becomes the effect's cleanup, which React runs when isBlocking
  // changes or the component unmounts.
  useEffect(() => (isBlocking ? showWaitingNotice(<LoadingLayer />) : undefined), [isBlocking]);

  function startPay(price: number) {
    const pay = () => flow.pay(parsePaymentId(method.current));
    // With nothing to pay there is no type to choose, so the panel is skipped and the request
    // carries the type that the ref holds, at first the default.
    if (price === 0) return pay();
    showPaymentTypePanel({
      price,
      type: method.current,
      changeType(type) {
        method.current = type;
      },
      pay,
    });
  }

  return { payState, startPay };
}
