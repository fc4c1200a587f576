import { chinaNow, readDate } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { seedFlag } from '../../core/World';
import { validPromoCodesOf } from '../account/coupons';
import { boundSalesCodeOf } from '../account/salesCodes';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { contractsOf } from '../payments/contractsOf';
import { creditOf } from '../payments/credit';
import { reckon, toPreview } from '../payments/reckon';
import { subscriptionOf } from './plans';
import { describePlan, type Plan } from './samplePlans';

/** A friend has invited whoever has no plan yet. */
export const invitedByFriend = seedFlag('invitedByFriend', [false, true]);

export interface Choice {
  promo_code?: string | null;
  sales_code?: string | null;
  referral_code?: string | null;
  is_charge_after_entrust?: boolean | null;
}

/**
 * By plan, what she saw the price of last with automatic renewal. The signing names no code, and the
 * first charge is to be what she saw.
 */
export const renewalChoicesOf = customerRecords(() => new Map<string, Choice>());

/** The codes that she may use for this plan. Sales and referral codes are for a first one. */
function codesFor(customer: Customer | null, plan: Plan) {
  const isNew = customer && !subscriptionOf(customer);
  const bound = isNew ? boundSalesCodeOf(customer) : null;
  const isInvited = isNew && invitedByFriend.of(worldOf(customer));
  return {
    sales: bound && { title: '推荐码优惠', code: bound.code, amount: bound.amount },
    referral: isInvited ? { title: '好友邀请优惠', code: 'FRIEND100', amount: 100 } : null,
    promo: (customer ? validPromoCodesOf(customer) : []).filter(
      ({ type, subscription_type_ids: ids }) =>
        type === 'MemberPromoCode' && (!ids?.length || ids.includes(plan.id)),
    ),
  };
}

/** The base price, less the discount for automatic renewal, her code and her credit. */
export function reckonPlan(customer: Customer | null, plan: Plan, choice: Choice) {
  const codes = codesFor(customer, plan);
  const named = [choice.sales_code, choice.referral_code];
  const invitation = [codes.sales, codes.referral].find(
    (held) => held && named.includes(held.code),
  );
  const code = invitation
    ? { code: invitation.code, discount_amount: invitation.amount }
    : codes.promo.find((held) => held.code === choice.promo_code);

  const renewsItself = choice.is_charge_after_entrust || (customer && contractsOf(customer).length);
  const autoRenewDiscount = renewsItself ? (plan.autoRenewDiscount ?? 0) : 0;
  const subtotal = (plan.base_price ?? 0) - autoRenewDiscount;
  const bill = reckon({ subtotal, code, credit: customer ? creditOf(customer) : 0 });
  return { bill, codes, autoRenewDiscount };
}

/** Where her membership ends once she has bought this plan. */
export function endAfter(customer: Customer | null, plan: Plan) {
  const paidUntil = readDate(customer && subscriptionOf(customer)?.billing_date);
  const start = paidUntil?.isAfter(chinaNow()) ? paidUntil : chinaNow();
  return plan.days_interval % 30
    ? start.add(plan.days_interval, 'day')
    : start.add(plan.interval, 'month');
}

/** A first plan has no last day yet. */
function describeTerm(customer: Customer | null, plan: Plan) {
  return customer && subscriptionOf(customer)
    ? `有效期至${endAfter(customer, plan).format('YYYY.MM.DD')}`
    : `首个衣箱寄出起${describePlan(plan).display_interval}`;
}

export function previewPlan(
  customer: Customer | null,
  plan: Plan,
  choice: Choice,
): Answer<'PricePreview'> {
  if (customer && choice.is_charge_after_entrust) renewalChoicesOf(customer).set(plan.id, choice);
  const { bill, codes, autoRenewDiscount } = reckonPlan(customer, plan, choice);
  const mark = (held: typeof codes.sales) =>
    held && { ...held, applied: held.code === bill.code?.code };
  return {
    ...toPreview(bill),
    name: plan.display_name,
    auto_renew_discount: autoRenewDiscount,
    expiration_date_tips: describeTerm(customer, plan),
    available_promo_codes: codes.promo,
    sales_code: mark(codes.sales),
    referral_code_v2: mark(codes.referral),
    referral_coupon_hint: codes.referral && '加衣券1张',
    can_use_sales_code_v2: !!customer && !subscriptionOf(customer),
  };
}
