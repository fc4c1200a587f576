/*
 * Keeps the customer's coupons and promo codes, sorted into valid, used and expired, as the
 * server's answers bring them. An answer about the whole wallet goes through `updateCoupon`, which
 * passes it on for the valid lists; one that knows only those goes straight to
 * `updateValidCoupons`.
 */
import type { QUERY_ME_ALL_COUPON } from '@/api/groups/me';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Me, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

/** Gives extra slots in a tote. */
type Coupon = Member<Me, 'valid_coupons'>;
/** Takes money off a price. */
export type PromoCode = Member<Me, 'valid_promo_codes'>;

type Wallet = Answer<typeof QUERY_ME_ALL_COUPON, 'me'>;

export class CouponStore {
  validCoupons: readonly Coupon[] = [];
  validPromoCodes: readonly PromoCode[] = [];
  usedCoupons: readonly Member<Wallet, 'used_coupons'>[] = [];
  usedPromoCodes: readonly Member<Wallet, 'used_promo_codes'>[] = [];
  expiredCoupons: readonly Member<Wallet, 'expired_coupons'>[] = [];
  expiredPromoCodes: readonly Member<Wallet, 'expired_promo_codes'>[] = [];

  constructor() {
    defineStore<CouponStore>(this);
  }

  updateValidCoupons(me: Maybe<Partial<Pick<Me, 'valid_coupons' | 'valid_promo_codes'>>>): void {
    // Without an answer the lists stay as they are, rather than being emptied.
    if (!me) return;
    storeAnswer<CouponStore>(this, me, {
      validPromoCodes: me.valid_promo_codes ?? [],
      validCoupons: me.valid_coupons ?? [],
    });
  }

  updateCoupon(me: Maybe<Partial<Wallet>>): void {
    if (!me) return;
    // Stores the two valid lists; the call below covers only the used and expired ones.
    this.updateValidCoupons(me);
    storeAnswer<CouponStore>(this, me, {
      usedCoupons: me.used_coupons ?? [],
      usedPromoCodes: me.used_promo_codes ?? [],
      expiredCoupons: me.expired_coupons ?? [],
      expiredPromoCodes: me.expired_promo_codes ?? [],
    });
  }
}
