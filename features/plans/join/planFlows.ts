import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { QUERY_ME } from '@/api/groups/me';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { planReports } from '@/common/analytics/planReports';
import { customerChanged, planBought } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { requestSigning } from '@/features/payments/kit/customerContract';
import type { Flow, Found, PaymentAttempt } from '@/features/payments/kit/Flow';
import { findOrder } from '@/features/payments/kit/findOrder';
import {
  type PlanPurchaseInput,
  purchaseSubscription,
  SIGNING,
} from '@/features/payments/kit/paymentService';
import { messageOf } from '@/features/payments/kit/toastUnpaid';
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

type Attempt = PaymentAttempt<PlanWish, unknown>;

/** What fails while she waits for her new plan is counted. The holiday page reports nothing. */
async function counted<Answer>(
  { what, isCharged }: Attempt,
  status: string,
  answer: Promise<Answer>,
): Promise<Answer> {
  return answer.catch((failure) => {
    if (what.report && isCharged) planReports.purchaseFailed(status, String(failure));
    throw failure;
  });
}

async function countPlans() {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_BILLING_DATE, {});
  if (!me) throw NETWORK_MESSAGE;
  return me.subscription_fees_count ?? 0;
}

async function loadRecord() {
  const record = await ask(SERVICE_TYPES.me.QUERY_ME, {});
  if (!record.me) throw NETWORK_MESSAGE;
  return record;
}

/** Her plan counts as bought once her new record is here. */
async function withRecord(attempt: Attempt, search: Promise<Found>): Promise<News> {
  const found = await counted(attempt, '获取是否购买成功', search);
  if (found.standing !== 'paid') return found;
  return { ...found, record: await counted(attempt, '获取用户信息', loadRecord()) };
}

function announcePurchase({ record }: News, { what, type }: Attempt) {
  const { report, wasSubscriber } = what;
  // Before her record is the new one: an upgrade is told by the plan that she had.
  if (report) planReports.paySuccess(...report, wasSubscriber, type);
  // Before the events, so that whoever reloads on them finds a member.
  if (record) storeCustomer(record);
  rootStores.productsClothingStore.cleanFilterSize();
  planBought(!wasSubscriber);
}

const success = ({ what }: PaymentAttempt<PlanWish>) =>
  what.wasSubscriber ? '会员续费成功' : '会员开通成功';

async function findPurchase({ before = 0 }: PaymentAttempt<PlanWish, number>): Promise<Found> {
  return { standing: (await countPlans()) > before ? 'paid' : 'unmade' };
}

/** Buys a plan, or one more period of hers. */
export const planFlow: Flow<PlanWish, number, News> = {
  name: 'plan',
  success,
  look: countPlans,

  request: ({ what, type }) =>
    purchaseSubscription(what.planId, type, what.codeInput, what.isUnion),

  findNew: (attempt) => withRecord(attempt, findPurchase(attempt)),
  findOrder: (attempt) => withRecord(attempt, findOrder(attempt)),

  onTry({ what, type }) {
    if (what.report) planReports.payPlan(...what.report, type);
  },

  onUnpaid(ending, { what }) {
    // One that she broke off has no message.
    const message = messageOf(ending);
    const status = ending.reason === 'unknown' ? '订阅套餐支付崩溃' : '订阅套餐支付回调';
    if (what.report && message) planReports.purchaseFailed(status, message);
  },

  onPaid: announcePurchase,
};

const CHARGE = 'charge ';
const UNRENEWED = '续费失败，请手动续费';

const STANDINGS = new Map<unknown, Found['standing']>([
  ['complete', 'paid'],
  ['charging', 'charging'],
  ['charge_failed', 'closed'],
]);

async function hasSigned() {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {});
  if (!me) throw NETWORK_MESSAGE;
  return !!me.enable_payment_contract?.length;
}

async function findCharge({ order, isCharged }: Attempt): Promise<Found> {
  const id = order?.id.slice(CHARGE.length) ?? '';
  // A charge counts as under way from the beginning, but nothing is charged until she has signed for it.
  if (!isCharged) {
    if (id !== rootStores.paymentsStore.chargeToSign) return { standing: 'closed' };
    if (!(await hasSigned())) return { standing: 'open', message: UNRENEWED };
  }
  const { charge_after_entrust: charge } = await ask(
    SERVICE_TYPES.customerContract.CHARGE_AFTER_ENTRUST,
    { id },
  );
  const standing = STANDINGS.get(charge?.state) ?? 'unmade';
  return { standing, message: UNRENEWED };
}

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

  findOrder: (attempt) => withRecord(attempt, findCharge(attempt)),

  // Her contract stays, though its charge has failed.
  onUnpaid: ({ reason }) => reason === 'failed' && customerChanged(),

  onPaid(news, attempt) {
    AnalyticsTracker.onEvent({ id: 'charge_after_entrust_success' });
    announcePurchase(news, attempt);
  },
};
