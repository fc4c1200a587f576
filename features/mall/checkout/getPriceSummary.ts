/*
 * Gives a checkout its amounts in one shape, from the order when there is one and otherwise from
 * the preview. The goods amount may stay undefined, while a discount that is missing becomes 0.
 */
import { readYuan } from '@/common/yuan';
import type { MallOrderPreview } from '@/stores/orders/MallStore';
import type { MallOrder } from './mallOrderFlow';

/** Once an order exists, every amount is its own. A missing discount is 0. */
export function getPriceSummary(order: MallOrder | null, preview: MallOrderPreview | null) {
  // The two sources are never mixed: an order without a summary gives undefined goods and
  // shipping, even if the preview knows them.
  if (order) {
    const { summary } = order;
    const coupon = readYuan(summary?.promo_code_discount) ?? 0;
    return {
      goods: summary?.origin_total_amount,
      shipping: summary?.shipping_cost,
      tiered: readYuan(summary?.tiered_percent_discount?.discount_amount) ?? 0,
      coupon,
      noCouponText: '本次不使用优惠券',
    };
  }
  // With no preview either, shipping shows as 0 but goods as undefined.
  return {
    goods: preview?.origin_total_amount,
    shipping: preview?.shipping_fee ?? 0,
    tiered: readYuan(preview?.tiered_discount?.discount_amount) ?? 0,
    coupon: readYuan(preview?.promo_code_discount?.discount_amount) ?? 0,
    noCouponText: preview?.valid_promo_codes?.length ? '本次不使用优惠券' : '暂无可用优惠券',
  };
}
