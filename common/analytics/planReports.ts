/*
 * Reports how a customer moves through buying a plan: seeing it, opening the payment choice,
 * paying, then success or failure. Each step but the failure first settles what the purchase means
 * for her, picks that event from `planEvents` and adds the attributes that `describe` builds. The
 * steps before payment share `reportIntent`, and the later ones `reportPayment`, which is told
 * whether she is a subscriber instead of looking it up.
 */
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { AnalyticsTracker } from './AnalyticsTracker';
import { type PlanEvents, type Purchase, planEvents } from './planEvents';

type Coupon = Maybe<{ __typename?: string; discount_amount?: Maybe<number> }>;

/** The purchase credit that will be used; only whether there is any counts. */
type Credit = unknown;

interface Plan {
  id: Maybe<string | number>;
  interval?: Maybe<number>;
  available_promo_codes?: Maybe<readonly Coupon[]>;
  preview?: Maybe<{ final_price?: Maybe<number>; cash_price?: Maybe<number> }>;
}

const herPlan = () => rootStores.currentCustomerStore.subscription?.subscription_type;

const asPromoCode = (coupon: Coupon) => (coupon?.__typename === 'PromoCode' ? coupon : undefined);

const asText = (price: Maybe<number>) => String(price ?? '');

/**
 * Any interval other than her current one makes an upgrade, a shorter one included: 3 against her
 * 12 as much as 12 against her 3.
 */
function getPurchase(plan: Plan, isSubscriber: boolean): Purchase {
  if (!isSubscriber) return 'join';
  return plan.interval === herPlan()?.interval ? 'extend' : 'upgrade';
}

/**
 * `plan` is the plan that her record holds at the time of the call, and the offered one only if it
 * holds none. A joining customer gets just the discount, under `amount`.
 */
function describe(purchase: Purchase, plan: Plan, credit: Credit, discount: string | number) {
  const page = { route: 'JoinMember', plan: herPlan()?.id ?? plan.id };
  if (purchase === 'join') return { ...page, amount: discount };
  return {
    ...page,
    ...(purchase === 'upgrade' && { upgrade_plan: plan.id }),
    promo_code_amount: discount,
    has_purchase_credit: String(Boolean(credit)),
    purchase_amount: asText(plan.preview?.cash_price),
  };
}

function reportIntent(events: PlanEvents, coupon: Coupon, credit: Credit, plan: Plan) {
  const purchase = getPurchase(plan, rootStores.currentCustomerStore.isSubscriber);
  // Without a chosen coupon of the PromoCode type, the plan's first available code takes its
  // place, so `has_promo_code` can be true before she has picked one.
  const promoCode = asPromoCode(coupon) ?? plan.available_promo_codes?.[0];
  // Goes out as text in `price` and, for an upgrade, also as it is in `pay_amount`: 199 gives
  // '199' and 199.
  const price = plan.preview?.final_price;
  AnalyticsTracker.onEvent({
    ...events[purchase],
    attributes: {
      ...describe(purchase, plan, credit, promoCode?.discount_amount ?? '0'),
      has_promo_code: Boolean(promoCode),
      price: asText(price),
      ...(purchase === 'upgrade' && { pay_amount: price ?? '' }),
    },
  });
}

/**
 * Unlike `reportIntent`, this doesn't fall back on the plan's available codes. A coupon of another
 * type still makes `has_promo_code` true, with a discount of '0'.
 */
function reportPayment(
  events: PlanEvents,
  coupon: Coupon,
  credit: Credit,
  plan: Plan,
  isSubscriber: boolean,
  payType: string,
) {
  const purchase = getPurchase(plan, isSubscriber);
  AnalyticsTracker.onEvent({
    ...events[purchase],
    attributes: {
      ...describe(purchase, plan, credit, String(asPromoCode(coupon)?.discount_amount ?? 0)),
      has_promo_code: Boolean(coupon),
      pay_type: payType,
      pay_amount: asText(plan.preview?.final_price),
    },
  });
}

export const planReports = {
  /** The plan page shows a plan. */
  visitPlans(coupon: Coupon, credit: Credit, plan: Plan) {
    reportIntent(planEvents.visit, coupon, credit, plan);
  },

  /** Its button opens the choice of payment methods. */
  beforePlans(coupon: Coupon, credit: Credit, plan: Plan) {
    reportIntent(planEvents.beforePayment, coupon, credit, plan);
  },

  payPlan(coupon: Coupon, credit: Credit, plan: Plan, payType: string) {
    const { isSubscriber } = rootStores.currentCustomerStore;
    reportPayment(planEvents.payment, coupon, credit, plan, isSubscriber, payType);
    // Goes out besides the step's own event, which for her is the `join` one, as `getPurchase` was
    // given the same status.
    if (!isSubscriber)
      AnalyticsTracker.onEvent({ id: 'start_first_payment', label: '开始尝试首次支付' });
  },

  /** Her record may be the new one by now, so the caller says what she was before. */
  paySuccess(coupon: Coupon, credit: Credit, plan: Plan, wasSubscriber: boolean, payType: string) {
    reportPayment(planEvents.paid, coupon, credit, plan, wasSubscriber, payType);
    if (!wasSubscriber) AnalyticsTracker.onEvent({ id: 'pay_success' });
  },

  purchaseFailed(status: string, error: string) {
    AnalyticsTracker.onEvent({ id: 'pay_member_error', attributes: { error, status } });
  },
};
