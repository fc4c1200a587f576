/*
 * Builds sample coupons and promo codes from two templates and returns them without storing
 * anything; walletOf adds them to a wallet. Each entry is a spread of a template with some fields
 * replaced, so the templates stay as they are, but untouched arrays such as the coupon rules are
 * shared between entries.
 */
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';

type Coupon = Answer<'Coupon'>;
type PromoCode = Answer<'PromoCode'>;

/** Each type in each state, made from the member's usual coupon and plan code. */
export function sampleWallet(coupon: Coupon, planCode: PromoCode) {
  const accessory = { ...coupon, type: 'AccessoryCoupon', title: '加配饰券' };
  // The map at the end appends the place to the template's id, so 7 gives 70 to 73. Without it all
  // four would share one id and spendCoupon could reach only the first.
  const coupons: Coupon[] = [
    { ...accessory, sub_title: '衣箱可多选1件配饰' },
    { ...coupon, slot_count: 2, sub_title: '衣箱可多选2件衣服', expired_at: timeIn(45) },
    { ...coupon, status: 'Used', applied_at: timeIn(-12) },
    { ...accessory, sub_title: null, status: 'Expired', expired_at: timeIn(-5) },
  ].map((held, place) => ({ ...held, customer_coupon_id: `${coupon.customer_coupon_id}${place}` }));

  // An amount of 60 gives the code PLAN60 and the text 立减60元. The condition is shown twice, on its
  // own and as the first rule. Status and expiry come from the plan code unless the entry replaces
  // them.
  const forPlans = (amount: number, title: string, ids: string[] | null, condition: string) => ({
    ...planCode,
    code: `PLAN${amount}`,
    title,
    description: `购买会员立减${amount}元`,
    condition_display: condition,
    rules: [condition, '每次购买限用一张'],
    discount_amount: amount,
    subscription_type_ids: ids,
  });
  const forGoods = { status: 'Valid', product_scope: 'All', expiration_date: timeIn(30) };
  const percent: PromoCode = {
    ...forGoods,
    code: 'KEEP85',
    type: 'PercentPromoCode',
    charge_type: 'ToteTransaction',
    title: '购衣折扣券',
    condition_display: '无门槛',
    discount_percent: 85,
    rules: ['仅限购买衣箱内的商品', '每次购买限用一张'],
  };
  const mall: PromoCode = {
    ...forGoods,
    code: 'MALL40',
    type: 'DiscountPromoCode',
    charge_type: 'MallOrder',
    title: '商城满减券',
    condition_display: '满300可用',
    mini_purchase_amount: 300,
    discount_amount: 40,
    rules: ['仅限商城订单使用'],
  };
  // Replaced fields stand after the spread because the later key wins; placed before it, 'Used'
  // and 'Expired' would be overwritten by the template's status.
  const promoCodes: PromoCode[] = [
    forPlans(60, '月卡季卡通用券', ['1', '2'], '限优享月卡、优享季卡'),
    forPlans(30, '会员通用券', null, '所有套餐可用'),
    percent,
    mall,
    { ...forPlans(120, '新人礼券', null, '所有套餐可用'), status: 'Used', used_at: timeIn(-20) },
    { ...mall, code: 'MALL40OLD', status: 'Expired', expiration_date: timeIn(-3) },
  ];
  return { coupons, promoCodes };
}
