/*
 * Pins the wording of the offer and the coupon line, numbers included.
 */
import { getCouponText, getOfferText } from './cartTexts';

test.each([
  [0, 9.9, '最多可加购3个配饰位，配饰位优惠价9.9元/个'],
  [0, 39, '最多可加购3个配饰位，配饰位优惠价9.9元/个（原价39元/个）'],
  [3, 39, '已加购3个配饰位，下单需付29.7元，加购配饰位不支持退款'],
])('the offer with %d bought, usually at %d', (bought, origin_accessory_slot_price, text) => {
  // The limit stays at 3 throughout, so in the last case the 3 and the 29.7 come from `bought`: 3
  // × 9.9.
  const offer = {
    max_purchase_accessory_slot: 3,
    accessory_slot_price: 9.9,
    origin_accessory_slot_price,
  };
  expect(getOfferText('accessory', offer, bought)).toBe(text);
});

// One day apart around the limit: 15 days still counts as expiring, 16 does not.
test.each([
  [[16, 40], '你有 2 张加衣券可使用'],
  [[15, 40], '你有 1 张加衣券即将过期'],
])('coupons that end in %j days', (days, text) => {
  const coupons = days.map((left) => ({
    expired_at: new Date(Date.now() + left * 24 * 3_600_000).toISOString(),
  }));
  expect(getCouponText('clothing', null, coupons)).toBe(text);
});
