import type { Coupon, PromoCode } from '@/stores/CouponStore';
import type { Maybe } from '@/stores/records';

/** A coupon, a promo code, or a plan preview's sales or referral code. */
export type Voucher = Partial<Omit<Coupon, '__typename'> & Omit<PromoCode, '__typename'>> & {
  __typename?: string;
  /** Of a sales or referral code, in yuan. */
  amount?: Maybe<number>;
};

export interface ChooserParams {
  /** For the tote cart: the chosen coupon is applied at once. */
  isCoupon?: boolean;
  isClothing?: boolean;
  currentCoupon?: Maybe<Voucher>;
  /** For a plan: what she chooses from. */
  couponList?: readonly Voucher[];
  subscriptionTypeId?: { subscription_type_id?: Maybe<string> };
  onSelect?(voucher: Voucher): void;
}
