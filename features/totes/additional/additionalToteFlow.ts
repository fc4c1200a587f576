import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow } from '@/features/payments/kit/Flow';
import { findOrder, NOT_CHARGED } from '@/features/payments/kit/findOrder';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { payOrder } from '@/features/payments/kit/paymentService';

async function getCredit() {
  const { me } = await ask(SERVICE_TYPES.totesAdditional.QUERY_CREDITACCOUNT_BALANCE, {});
  if (!me) throw NETWORK_MESSAGE;
  return me.credit_account?.balance ?? 0;
}

/** Buys one more tote, never through her contract. `what` is the credit that goes into it. */
export const additionalToteFlow: Flow<{ credit: number }, number | null> = {
  name: 'additionalTote',
  success: () => '支付成功',
  look: async ({ price }) => (price === 0 ? getCredit() : null),

  async request({ order, type }) {
    if (order) return payOrder(order.id, null, type);
    const { MUTATION_CHECKOUT_EXTRA_TOTE } = SERVICE_TYPES.totesAdditional;
    const input = { payment_method_id: parsePaymentId(type) };
    return (await mutate(MUTATION_CHECKOUT_EXTRA_TOTE, { input })).CheckoutAdditionalTote;
  },

  async find(attempt) {
    if (attempt.order) return findOrder(attempt);
    const { before, what } = attempt;
    // No list of hers has it.
    if (typeof before !== 'number') return NOT_CHARGED;
    return before - (await getCredit()) >= what.credit ? { isPaid: true } : null;
  },

  onPaid() {
    AnalyticsTracker.onEvent({ id: 'tote_additional_purchase_success' });
    totesChanged();
  },
};
