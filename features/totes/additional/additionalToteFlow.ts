import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow } from '@/features/payments/kit/Flow';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';

async function getCredit() {
  const { me } = await ask(SERVICE_TYPES.totesAdditional.QUERY_CREDITACCOUNT_BALANCE, {});
  if (!me) throw NETWORK_MESSAGE;
  return me.credit_account?.balance ?? 0;
}

/** Buys one more tote, never through her contract. `what` is the credit that goes into it. */
export const additionalToteFlow: Flow<{ credit: number }, number> = {
  name: 'additionalTote',
  success: () => '加购衣箱支付成功',
  look: getCredit,

  async request({ type }) {
    const { MUTATION_CHECKOUT_EXTRA_TOTE } = SERVICE_TYPES.totesAdditional;
    const input = { payment_method_id: parsePaymentId(type) };
    return (await mutate(MUTATION_CHECKOUT_EXTRA_TOTE, { input })).CheckoutAdditionalTote;
  },

  // No list of hers has it: only the credit that it took can tell.
  async findNew({ before = 0, what }) {
    const isSpent = before - (await getCredit()) >= what.credit;
    return { standing: what.credit > 0 && isSpent ? 'paid' : 'unmade' };
  },

  onPaid() {
    AnalyticsTracker.onEvent({ id: 'tote_additional_purchase_success' });
    totesChanged();
  },
};
