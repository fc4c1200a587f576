import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { QUERY_ME } from '@/api/groups/me';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { planReports } from '@/common/analytics/planReports';
import { planBought } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { requestSigning } from '@/features/payments/kit/customerContract';
import type { Flow, Found, PaymentAttempt } from '@/features/payments/kit/Flow';
import { findOrder } from '@/features/payments/kit/findOrder';
import {
  type PlanPurchaseInput,
  purchaseSubscription,
  SIGNING,
} from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';

type ReportArguments = Parameters<typeof planReports.beforePlans>;

export interface PlanWish {
  planId: string;
  /** She has had a plan before. */
  wasSubscriber: boolean;
  codeInput?: PlanPurchaseInput;
  /** With memberships of partners. */
  isUnion?: boolean;
  report?: ReportArguments;
}

interface News extends Found {
  record?: ResultOf<typeof QUERY_ME>;
}

async function countPlans() {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_BILLING_DATE, {});
  if (!me) throw NETWORK_MESSAGE;
  return me.subscription_fees_count ?? 0;
}

/** Her plan counts as bought once her new record is here. */
async function withRecord(found: Found): Promise<News> {
  if (found.standing !== 'paid') return found;
  const record = await ask(SERVICE_TYPES.me.QUERY_ME, {});
  if (!record.me) throw NETWORK_MESSAGE;
  return { ...found, record };
}

function announcePurchase({ record }: News, wasSubscriber: boolean) {
  // Before the events, so that whoever reloads on them finds a member.
  if (record) storeCustomer(record);
  rootStores.productsClothingStore.cleanFilterSize();
  planBought(!wasSubscriber);
}

const success = ({ what }: PaymentAttempt<PlanWish>) =>
  what.wasSubscriber ? '会员续费成功' : '会员开通成功';

/** Buys a plan, or one more period of hers. */
export const planFlow: Flow<PlanWish, number, News> = {
  name: 'plan',
  success,
  look: countPlans,

  async request({ what, type }) {
    if (what.report) planReports.payPlan(...what.report, type);
    return purchaseSubscription(what.planId, type, what.codeInput, what.isUnion);
  },

  async findNew({ before = 0 }) {
    return withRecord({ standing: (await countPlans()) > before ? 'paid' : 'unmade' });
  },

  findOrder: async (attempt) => withRecord(await findOrder(attempt)),

  onPaid(news, { what, type }) {
    if (what.report) planReports.paySuccess(...what.report, what.wasSubscriber, type);
    announcePurchase(news, what.wasSubscriber);
  },
};

const CHARGE = 'charge ';

const STANDINGS = new Map<unknown, Found['standing']>([
  ['complete', 'paid'],
  ['charging', 'charging'],
  ['charge_failed', 'closed'],
]);

/**
 * A plan with automatic renewal: she signs in WeChat, and as soon as the service hears of that, it
 * charges by itself. That charge takes the place of an order.
 */
export const renewalFlow: Flow<PlanWish, null, News> = {
  name: 'renewal',
  success,
  isNewEachTime: true,

  async request({ what }) {
    AnalyticsTracker.onEvent({ id: 'charge_after_entrust_start' });
    const answer = await requestSigning({
      open_free_service: false,
      is_charge_after_entrust: true,
      subscription_type_id: what.planId,
    });
    const chargeId = answer?.charge_after_entrust?.id;
    if (answer?.errors?.length || !chargeId) {
      const reason = answer?.errors?.[0] || '签约异常';
      AnalyticsTracker.onEvent({
        id: 'charge_after_entrust_fail',
        attributes: { error_message: reason },
      });
      return { errors: [reason] };
    }
    const authorization_details = JSON.stringify(answer.contract_attributes);
    return {
      order: { id: CHARGE + chargeId },
      payment: { gateway: SIGNING, authorization_details },
    };
  },

  // She hasn't signed yet.
  findNew: async () => ({ standing: 'closed' }),

  async findOrder({ order }) {
    const id = order?.id.slice(CHARGE.length) ?? '';
    const { charge_after_entrust: charge } = await ask(
      SERVICE_TYPES.customerContract.CHARGE_AFTER_ENTRUST,
      { id },
    );
    // Until the service has heard of her signature, it may still come.
    const standing = STANDINGS.get(charge?.state) ?? 'unmade';
    return withRecord({ standing, message: '续费失败，请手动续费' });
  },

  onPaid(news, { what }) {
    AnalyticsTracker.onEvent({ id: 'charge_after_entrust_success' });
    announcePurchase(news, what.wasSubscriber);
  },
};
