import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { timeIn } from '../core/dates';
import { customerRecords } from './customers';
import { quarterlyPlan } from './plans';
import type { Customer } from './sampleCustomers';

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
    },
  },
};
