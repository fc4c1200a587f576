/*
 * Checks the rules behind the plans page: which plan and code it opens with, how a code is sent
 * and described, a card's tag, the pay button's label, the newcomer discount and the price of a
 * partner purchase. The plans come from one helper with shared default amounts, so changing a
 * default shifts the expected numbers in several tables.
 */
import type { Plan } from '../Plan';
import { getPayLabel } from '../parts/getPayLabel';
import {
  chooseFirstPlan,
  describeCode,
  getNewcomerDiscount,
  getPriceTag,
  getUnionPrice,
  toCodeInput,
  type WantedPlan,
} from './planRules';

/**
 * The promo code keeps its amount in `discount_amount`, the other two in `amount`. The three
 * amounts differ, so a text shows which code it was made from.
 */
const sales = { __typename: 'SalesCodeType', code: 'S', amount: 50 };
const referral = { __typename: 'ReferralCodeType', code: 'R', amount: 100 };
const promo = { __typename: 'PromoCode', code: 'P', discount_amount: 80 };

/**
 * Given fields replace whole top-level values and nothing is merged: a `preview` passed in is the
 * entire preview.
 */
const plan = (fields: object) =>
  ({
    display_name_v2: '优享',
    interval: 1,
    original_price: 599,
    base_price: 499.9,
    operation_plan: { price_tips: '低至' },
    auto_renew_before_enable: { is_display_v2: true, discount_amount: 30.1 },
    ...fields,
  }) as Plan;

/**
 * Plan 18 has no code, while 19 and 33 have two each, which shows the precedence: the referral
 * code wins over the promo code on 19, and the sales code over the referral code on 33.
 */
const groups = [
  {
    subscription_types: [
      plan({ id: '18' }),
      plan({ id: '19', preview: { referral_code_v2: referral, available_promo_codes: [promo] } }),
    ],
  },
  {
    subscription_types: [
      plan({ id: '33', preview: { sales_code: sales, referral_code_v2: referral } }),
    ],
  },
];

// Wanted ids may be numbers and go before the default, and [33, 19] picks 19 although 33 is named
// first. The unknown id 7 leads to the first plan, not to the default 33. A coupon brought along
// wins over the plan's own codes, unless its subscription_type_ids leave the plan out: limited to
// 18, it gives way to S on plan 33.
test.each<[WantedPlan, string | null, string, string | undefined]>([
  [{}, null, '18', undefined],
  [{}, '33', '33', 'S'],
  [{ ids: [33, 19] }, '18', '19', 'R'],
  [{ ids: ['7'] }, '33', '18', undefined],
  [{ nowCoupon: promo }, '33', '33', 'P'],
  [{ nowCoupon: { ...promo, subscription_type_ids: ['33'] } }, '33', '33', 'P'],
  [{ nowCoupon: { ...promo, subscription_type_ids: ['18'] } }, '33', '33', 'S'],
])('opened with %j and the default %s: plan %s, code %s', (wanted, defaultId, id, code) => {
  const chosen = chooseFirstPlan(groups, defaultId, wanted);
  expect([chosen.plan?.id, chosen.code?.code]).toEqual([id, code]);
});

// A code of an unknown type sends no input and has no text. Without a code the text depends on the
// count alone.
test.each([
  [sales, 1, { sales_code: 'S' }, '推荐码优惠-¥50'],
  [referral, 2, { referral_code: 'R' }, '好友邀请优惠 (有2张可用) -¥100'],
  [promo, 1, { promo_code: 'P' }, '优惠券-¥80'],
  [{ __typename: 'Coupon', code: 'C' }, 1, {}, ''],
  [null, 2, {}, '有2张可用优惠券'],
  [null, 0, {}, '暂无可用优惠券'],
])('the code %j among %d', (code, offered, input, text) => {
  expect(toCodeInput(code)).toEqual(input);
  expect(describeCode(code, offered).join('')).toBe(text);
});

// The renewing price is 499.9 - 30.1 = 469.8, and a card that isn't selected already advertises
// it. Under a contract the preview's 30 only signals that she renews; the amount taken off is
// still 30.1.
test.each([
  ['not selected', {}, undefined, '低至¥469.8'],
  ['selected', {}, { plan: plan({}), isAutoRenew: false }, '低至¥499.9'],
  ['selected, renewing', {}, { plan: plan({}), isAutoRenew: true }, '低至¥469.8'],
  [
    'under a contract',
    { preview: { auto_renew_discount: 30 } },
    { plan: plan({}), isAutoRenew: false },
    '低至¥469.8',
  ],
  ['its quarter card chosen', {}, { plan: plan({ interval: 3 }), isAutoRenew: false }, ''],
  ['at the list price', { base_price: 599, auto_renew_before_enable: null }, undefined, ''],
])('the tag of a card: %s', (_, fields, chosen, tag) => {
  expect(getPriceTag(plan(fields), chosen)).toBe(tag);
});

// The 99.1 is the list price of 599 less the base price of 499.9.
test.each([
  [1, null, '优享月卡', 99.1],
  [3, 'open_subscription', '优享季卡', 0],
  [1, 'renew_subscription', '立即续费', 0],
])('%d months on the page %s', (interval, page, label, newcomerDiscount) => {
  expect(getPayLabel(plan({ interval }), page)).toBe(label);
  expect(getNewcomerDiscount(plan({ interval }), false, page)).toBe(newcomerDiscount);
});

// 69.9 + 49.9 = 119.8. An unknown final price has to stay null, for counting it as 0 would offer
// the bundle at 49.9.
test('a partner purchase costs the price before the code, once that is known', () => {
  const priceAt = (final_price: number | null) =>
    getUnionPrice(plan({ preview: { final_price, promo_code_price: 49.9 } }));
  expect([priceAt(69.9), priceAt(null)]).toEqual([119.8, null]);
});
