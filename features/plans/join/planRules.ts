import compact from 'lodash/compact';
import { priceText, readYuan, subtractYuan, sumYuan } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import type { DiscountCode, Plan, PlanGroup } from '../Plan';

type Id = Maybe<string | number>;

/** What the opener of the plan page may ask for. */
export interface WantedPlan {
  /** The first of these plans is chosen. */
  ids?: Maybe<readonly Id[]>;
  nowCoupon?: Maybe<DiscountCode>;
}

// A push or a link may bring anything in place of a list.
const isAmong = (id: Id, ids: unknown) =>
  Array.isArray(ids) && ids.map(String).includes(String(id));

export const plansOf = (group: Maybe<PlanGroup>) => group?.subscription_types ?? [];

export const holdsPlan = (group: PlanGroup, plan: Plan) =>
  plansOf(group).some(({ id }) => id === plan.id);

/** The first is the plan's default. */
export const getOfferedCodes = ({ preview }: Plan): DiscountCode[] =>
  compact([
    preview?.sales_code,
    preview?.referral_code_v2,
    ...(preview?.available_promo_codes ?? []),
  ]);

export function chooseFirstPlan(
  groups: readonly PlanGroup[],
  defaultId: Id,
  { ids, nowCoupon }: WantedPlan,
) {
  const plans = groups.flatMap(plansOf);
  const plan = plans.find(({ id }) => isAmong(id, ids ?? [defaultId])) ?? plans[0];
  if (!plan) return {};
  const validFor = nowCoupon?.subscription_type_ids;
  const isCarried = nowCoupon && (!validFor || isAmong(plan.id, validFor));
  return { plan, code: isCarried ? nowCoupon : getOfferedCodes(plan)[0] };
}

const CODE_KINDS: Record<string, { input: string; name: string } | undefined> = {
  SalesCodeType: { input: 'sales_code', name: '推荐码优惠' },
  ReferralCodeType: { input: 'referral_code', name: '好友邀请优惠' },
  PromoCode: { input: 'promo_code', name: '优惠券' },
};

type CodeInput = Partial<Record<'sales_code' | 'referral_code' | 'promo_code', string>>;

export function toCodeInput(code: Maybe<DiscountCode>): CodeInput {
  const kind = CODE_KINDS[code?.__typename ?? ''];
  return kind && code?.code ? { [kind.input]: code.code } : {};
}

/** The text of the coupon row, and the amount that follows it in red. */
export function describeCode(
  code: Maybe<DiscountCode>,
  offered: number,
): [text: string, amount?: string] {
  if (!code) return [offered ? `有${offered}张可用优惠券` : '暂无可用优惠券'];
  const kind = CODE_KINDS[code.__typename ?? ''];
  if (!kind) return [''];
  const count = offered > 1 ? ` (有${offered}张可用) ` : '';
  return [kind.name + count, priceText(code.discount_amount ?? code.amount, '-¥')];
}

export const offersAutoRenew = (plan: Plan) => !!plan.auto_renew_before_enable?.is_display_v2;

/** She renews automatically already, or is about to. */
function getBasePrice(plan: Plan, countsAutoRenew: boolean): number | null {
  if (readYuan(plan.base_price) === null) return null;
  const isDiscounted = countsAutoRenew || !!readYuan(plan.preview?.auto_renew_discount);
  return subtractYuan(
    plan.base_price,
    isDiscounted ? plan.auto_renew_before_enable?.discount_amount : 0,
  );
}

/** The line under a card's list price. A card shows its group's first plan; `chosen` is given on the selected one. */
export function getPriceTag(plan: Plan, chosen?: { plan: Plan; isAutoRenew: boolean }): string {
  const tips = plan.operation_plan?.price_tips;
  const price = getBasePrice(plan, chosen ? chosen.isAutoRenew : offersAutoRenew(plan));
  const isMonthly = (chosen?.plan ?? plan).interval === 1;
  const isListPrice = price === readYuan(plan.original_price);
  return tips && isMonthly && price !== null && !isListPrice ? `${tips}¥${price}` : '';
}

export function getNewcomerDiscount(
  plan: Plan,
  isAutoRenew: boolean,
  buySubscriptionPage: Maybe<string>,
): number {
  const isNewcomer = !buySubscriptionPage || buySubscriptionPage === 'open_subscription';
  const price = getBasePrice(plan, isAutoRenew);
  if (!isNewcomer || plan.interval !== 1 || price === null) return 0;
  return readYuan(plan.original_price) === null ? 0 : subtractYuan(plan.original_price, price);
}

/** A partner purchase carries no code. Null while the price is still being asked. */
export function getUnionPrice({ preview }: Pick<Plan, 'preview'>): number | null {
  return preview?.final_price == null
    ? null
    : sumYuan(preview.final_price, preview.promo_code_price);
}
