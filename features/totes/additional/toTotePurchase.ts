import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import type { Purchase } from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import type { AdditionalOffer } from './additionalOffer';

/** Buys one more tote, never through her contract. */
export const toTotePurchase = (
  { preview, balance }: AdditionalOffer,
  paymentType: PaymentType,
): Purchase => ({
  async request() {
    const { MUTATION_CHECKOUT_EXTRA_TOTE } = SERVICE_TYPES.totesAdditional;
    const input = { payment_method_id: parsePaymentId(paymentType) };
    return (await mutate(MUTATION_CHECKOUT_EXTRA_TOTE, { input })).CheckoutAdditionalTote;
  },

  async find(id) {
    if (id) {
      const { order } = await ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id });
      if (!order) throw NETWORK_MESSAGE;
      return {
        id,
        isPaid: !!order.successful,
        hasFailed: !!order.payment_failed,
        message: order.payment_error_message,
      };
    }
    // The answer that named the order got lost, and no list of hers has it. No payment app has
    // opened for it, so only her credit can have paid.
    const { me } = await ask(SERVICE_TYPES.totesAdditional.QUERY_CREDITACCOUNT_BALANCE, {});
    if (!me) throw NETWORK_MESSAGE;
    const isPaid = preview.final_price === 0 && (me.credit_account?.balance ?? 0) < balance;
    return { isPaid, hasFailed: !isPaid, message: NETWORK_MESSAGE };
  },

  onPaid() {
    AnalyticsTracker.onEvent({ id: 'tote_additional_purchase_success' });
    totesChanged();
  },
});
