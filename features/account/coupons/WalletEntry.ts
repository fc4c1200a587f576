import type { Voucher } from '@/features/payments/kit/coupons/Voucher';
import type { Maybe } from '@/stores/records';

/** A coupon, a promo code, or the sales or referral code of a plan's preview. */
export type WalletEntry = Voucher & {
  __typename?: string;
  /** The plans that a promo code is for. */
  subscription_type_ids?: string[] | null;
  /** Of a sales or referral code, in yuan. */
  amount?: Maybe<number>;
};

export interface ChooserParams {
  /** For the tote cart: the chosen coupon is applied at once. */
  isCoupon?: boolean;
  isClothing?: boolean;
  currentCoupon?: Maybe<WalletEntry>;
  /** For a plan: what she chooses from. */
  couponList?: readonly WalletEntry[];
  subscriptionTypeId?: { subscription_type_id?: Maybe<string> };
  onSelect?(entry: WalletEntry): void;
}

/** A code that she has used and won again stands in a list twice. */
export const toEntryKey = (entry: WalletEntry, index: number) =>
  `${entry.code ?? entry.customer_coupon_id}-${index}`;
