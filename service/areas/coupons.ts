/*
 * Answers a customer's coupon and promo code fields from a wallet kept for her, and lets her add
 * the gift code to it. The resolvers and the mutation work on the same wallet object, so a code
 * pushed by SavePromoCodeToWallet appears in valid_promo_codes at the next read. A member starts
 * with one coupon and one plan code, the other kinds with empty lists.
 */
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { timeIn } from '../core/dates';
import { customerRecords } from './customers';
import { quarterlyPlan } from './plans';
import type { Customer } from './sampleCustomers';
import { signedIn } from './sessions';

const slotCoupon = (id: string): Answer<'Coupon'> => ({
  customer_coupon_id: id,
  type: 'ClothingCoupon',
  status: 'Valid',
  title: '加衣券',
  sub_title: '衣箱可多选1件衣服',
  slot_count: 1,
  valid_days: 30,
  expired_at: timeIn(20),
  rules: ['每个衣箱限用一张'],
});

/**
 * Runs anew for each wallet and each gift, so timeIn(14) is evaluated then and not once at
 * start-up.
 */
const planPromoCode = (): Answer<'PromoCode'> => ({
  code: 'QUARTER100',
  type: 'MemberPromoCode',
  status: 'Valid',
  title: '会员优惠券',
  description: '购买季卡会员立减100元',
  condition_display: '限季卡会员',
  discount_amount: 100,
  expiration_date: timeIn(14),
  rules: ['不可与其他优惠同时使用'],
  subscription_type_ids: [quarterlyPlan.id],
});

/** What the promotion pages give away. */
const giftPromoCode = (): Answer<'PromoCode'> => ({
  ...planPromoCode(),
  code: 'NEWYEAR80',
  title: '新年礼券',
  description: '购买季卡会员立减80元',
  discount_amount: 80,
});

/**
 * Each wallet needs arrays of its own, because the mutation pushes into promoCodes.
 */
const walletOf = customerRecords(({ id, kind }) => ({
  coupons: kind === 'member' ? [slotCoupon(id)] : [],
  promoCodes: kind === 'member' ? [planPromoCode()] : [],
}));

export const coupons: Area = {
  resolvers: {
    Customer: {
      valid_coupons: (customer: Customer) => walletOf(customer).coupons,
      // The wallet's one code is for plans, not for kept garments.
      valid_promo_codes: (customer: Customer, { type }: { type?: string }) =>
        type === 'ToteTransaction' ? [] : walletOf(customer).promoCodes,
      // The wallet records neither use nor expiry, so the used and expired lists are empty for
      // everybody.
      used_coupons: () => [],
      expired_coupons: () => [],
      used_promo_codes: () => [],
      expired_promo_codes: () => [],
    },
    Mutation: {
      SavePromoCodeToWallet(_root, { input }: { input: { promo_code?: string } }, request) {
        const customer = signedIn(request);
        if (!customer) throw new Error('请先登录');
        const gift = giftPromoCode();
        // A missing code fails here too, with the same message as a wrong one.
        if (input.promo_code !== gift.code) throw new Error('优惠券不存在或已过期');
        const { promoCodes } = walletOf(customer);
        // Saving the gift twice is no error: the wallet keeps one copy and the answer is the same.
        if (!promoCodes.some(({ code }) => code === gift.code)) promoCodes.push(gift);
        return { customer };
      },
    },
  },
};
