import type { MallOrderPreview } from '@/stores/orders/MallStore';
import { getPriceSummary } from '../checkout/getPriceSummary';
import type { MallOrder } from '../checkout/mallOrderFlow';
import { getPaidPrice } from '../checkout/OrderLine';
import { getOrderState, isUnpaid } from './orderRules';

const preview = {
  origin_total_amount: 300,
  shipping_fee: 12,
  tiered_discount: { discount_amount: 30 },
  promo_code_discount: { discount_amount: 30 },
} as MallOrderPreview;

test.each([
  ['unpaid', null, 'pay', 'pay'],
  ['ready_for_ship', null, undefined, undefined],
  ['shipped', {}, 'track', 'track'],
  ['complete', null, undefined, 'track'],
  ['complete', {}, undefined, undefined],
  ['returned', null, undefined, undefined],
])(
  'the buttons of an order that is %s, with the refund %j',
  (mall_order_state, mall_refund, card, bar) => {
    const state = getOrderState({ mall_order_state, mall_refund });
    expect([state?.cardAction, state?.barAction]).toEqual([card, bar]);
  },
);

test.each([
  ['unpaid', null, true],
  ['canceled', null, true],
  ['canceled', '2025-03-01 10:00:00', false],
  ['ready_for_ship', null, false],
])('an order that is %s, with the payment time %s', (mall_order_state, paid_at, unpaid) => {
  expect(isUnpaid({ mall_order_state, paid_at })).toBe(unpaid);
});

test.each([
  ['nothing yet', null, null, [undefined, 0, 0, 0, '暂无可用优惠券']],
  [
    'a declined coupon',
    null,
    { valid_promo_codes: [{}] },
    [undefined, 0, 0, 0, '本次不使用优惠券'],
  ],
  ['a preview', null, preview, [300, 12, 30, 30, '暂无可用优惠券']],
  [
    'an order beside a preview',
    { summary: { origin_total_amount: 99 } },
    preview,
    [99, undefined, 0, 0, '本次不使用优惠券'],
  ],
])('the summary rows for %s', (_name, order, held, rows) => {
  const summary = getPriceSummary(order as MallOrder | null, held as MallOrderPreview | null);
  expect(Object.values(summary)).toEqual(rows);
});

test.each([
  [{}, preview, '80.00'],
  [{}, null, ''],
  [{ modified_price: 0 }, preview, 0],
  [{ modified_price: 70, paid_price: 60.5 }, preview, 60.5],
  [{ modified_price: 70, is_gift: true }, preview, 0],
])('the paid price of a line with %j', (fields, held, price) => {
  expect(getPaidPrice({ product: { member_price: 100 }, ...fields }, held)).toBe(price);
});
