/*
 * Checks the cart's sums and the gift rules on small made-up lines and previews. The helpers cast
 * partial objects to the full types, so a rule that starts to read another field needs it added
 * here.
 */
import type { CartLine, GiftChoices, MallOrderPreview } from '@/stores/orders/MallStore';
import * as rules from './cartRules';
import { getGiftEntries, getGiftGate } from './giftEntries';

const line = (disabled = false) => ({ product: { disabled, member_price: 199 } }) as CartLine;

const preview = (fields: object) => fields as MallOrderPreview;

// The discount goes in twice, so 10 means 20 off: 199 - 20 × 199 / 398 = 189.00. A total of 0 must
// not divide, and no discount gives an empty text.
test.each([
  [398, 10, '189.00'],
  [0, 10, '199.00'],
  [398, 0, ''],
])('the estimate in a total of %d, with twice %d off', (total, off, estimate) => {
  const discount = { discount_amount: off };
  const held = preview({
    origin_total_amount: total,
    tiered_discount: discount,
    promo_code_discount: discount,
  });
  expect(rules.getRowEstimate(line(), held)).toBe(estimate);
});

// 244.3 - 199 must be exactly 45.3, which plain float subtraction need not give. A risen price
// counts as 0.
test.each([
  ['on sale', 244.3, 45.3],
  ['on sale', 150, 0],
  ['off sale', 244.3, 0],
])('the drop of one %s, added at %d', (state, origin_price, drop) => {
  expect(rules.getPriceDrop({ ...line(state === 'off sale'), origin_price })).toBe(drop);
});

const gift = (id: string) => ({ incentive_item: { id, products: [] } });
/**
 * The middle incentive has no id and stands for one that isn't a gift.
 */
const withPlan = (join_state: boolean) =>
  preview({
    gift_operation_plans: [
      { id: '6', join_state, incentives: [gift('1'), { incentive_item: {} }, gift('2')] },
    ],
  });

test('each gift of a plan gets a card, and other incentives none', () => {
  expect(getGiftEntries(withPlan(true)).map(({ giftId }) => giftId)).toEqual(['1', '2']);
});

// The last row keeps a vanished gift from blocking the checkout.
test.each([
  ['no preview', null, null, null, { step: 'checkout' }],
  ['no gift earned', withPlan(false), null, null, { step: 'checkout' }],
  ['one earned, none chosen', withPlan(true), null, null, { step: 'remind' }],
  [
    'a colour only for another gift',
    withPlan(true),
    '2',
    { 1: {} },
    { step: 'specify', incentives: [gift('2')] },
  ],
  ['chosen with its colour', withPlan(true), '2', { 2: {} }, { step: 'checkout' }],
  ['chosen, but no longer offered', withPlan(true), '3', null, { step: 'checkout' }],
])('the gift gate with %s', (_name, held, giftId, choices, gate) => {
  expect(getGiftGate(held, giftId, choices as GiftChoices | null)).toEqual(gate);
});
