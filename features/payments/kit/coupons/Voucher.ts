/*
 * Turns a voucher record into what its card shows and allows: whether it can be used, its worth,
 * its date line and what is lacking. The functions are pure and need no order among them. Nearly
 * any field may be missing, so they answer with empty parts, an empty text or null.
 */
import { toFen } from '@/common/yuan';
import { formatDate } from '@/platform/clocks';
import type { Maybe } from '@/stores/records';

type Fields<Names extends string, Value> = { [Name in Names]?: Maybe<Value> };

/** A promo code, known by its `code`, or a slot coupon, known by its `customer_coupon_id`. */
export type Voucher = Fields<
  | 'type'
  | 'status'
  | 'title'
  | 'sub_title'
  | 'code'
  | 'customer_coupon_id'
  | 'charge_type'
  | 'condition_display'
  | 'product_scope'
  | 'expiration_date'
  | 'expired_at'
  | 'used_at'
  | 'applied_at',
  string
> &
  Fields<'discount_amount' | 'discount_percent' | 'slot_count' | 'diff_amount', number> & {
    rules?: Maybe<readonly string[]>;
    /** It doesn't apply to this payment. */
    disabled?: boolean;
  };

/**
 * A voucher without a status stays usable here, whereas `hasUseButton` demands "Valid" outright.
 */
export const isDisabled = ({ status, disabled }: Voucher) =>
  !!disabled || (!!status && status !== 'Valid');

/**
 * The first voucher's `code` picks the key: with one, the ids aren't compared at all.
 */
export const isSameVoucher = (voucher: Voucher, other: Maybe<Voucher>) =>
  !!other &&
  (voucher.code
    ? voucher.code === other.code
    : voucher.customer_coupon_id === other.customer_coupon_id);

/** The others are offered where they apply, so their cards lead nowhere. */
export const hasUseButton = ({ status, type, charge_type }: Voucher) =>
  status === 'Valid' && (type === 'MemberPromoCode' || charge_type === 'MallOrder');

interface Worth {
  before?: string;
  figure?: number;
  after?: string;
  condition?: Maybe<string>;
}

export function getWorth(voucher: Voucher): Worth {
  const { discount_amount, discount_percent, slot_count, condition_display: condition } = voucher;
  // Zero counts as no amount, so "¥0" is never shown. The empty object still spreads below, which
  // keeps the condition.
  const amount = discount_amount ? { before: '¥', figure: discount_amount } : {};
  switch (voucher.type) {
    case 'MemberPromoCode':
      return amount;
    case 'DiscountPromoCode':
      return { ...amount, condition };
    case 'PercentPromoCode':
      if (!discount_percent) return { condition };
      // Ten percent of the price is one 折, so 80 gives 8 and 88.8 gives 8880 / 1000 = 8.88.
      // Rounding before the division removes floating-point tails.
      return { figure: Math.round(discount_percent * 100) / 1000, after: '折', condition };
    case 'ClothingCoupon':
    case 'AccessoryCoupon':
      return slot_count ? { before: '+', figure: slot_count } : {};
    default:
      return {};
  }
}

/**
 * A date of use that can't be formatted falls through to the expiry.
 */
export function getDateLine(voucher: Voucher): string {
  const pattern = 'YYYY年MM月DD日';
  const used = formatDate(voucher.used_at || voucher.applied_at, pattern);
  if (used) return `使用日期：${used}`;
  const expiry = formatDate(voucher.expiration_date || voucher.expired_at, pattern);
  // Without an expiry the prefix is dropped too.
  return expiry && `有效期至${expiry}`;
}

/** How much more she has to buy, and of what, before the code applies. */
export function getShortfall({ diff_amount, product_scope }: Voucher) {
  if (!toFen(diff_amount) || !product_scope) return null;
  // Any scope but these two reads as 配饰.
  const goods = { All: '商品', Clothing: '衣服' }[product_scope] ?? '配饰';
  return { amount: diff_amount, goods };
}
