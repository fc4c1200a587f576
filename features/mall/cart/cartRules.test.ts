import type { CartLine, GiftChoices, MallOrderPreview } from '@/stores/orders/MallStore';
import * as rules from './cartRules';
import { getGiftEntries, getGiftGate } from './giftEntries';

/** "a" is in stock, "s" lacks its size, "o" is sold out, "x" off sale. A capital is ticked. */
const line = (sign: string) => {
  const id = sign.toLowerCase();
  return {
    id,
    isChecked: sign !== id,
    product: { disabled: id === 'x', swappable: id !== 'o', member_price: 199 },
    product_size: { id, swappable: id !== 's', size_abbreviation: 'M' },
  } as CartLine;
};

const cart = (signs: string) => rules.splitLines([...signs].map(line), [...signs].map(line));

const signsOf = ({ valid, invalid }: rules.Lines) =>
  [...valid, ...invalid].map(({ id, isChecked }) => (isChecked ? id?.toUpperCase() : id)).join('');

const preview = (fields: object) => fields as MallOrderPreview;

test('a reload keeps the ticks of valid lines, also of one that has sold out', () => {
  const lines = rules.splitLines([...'xabs'].map(line), [...'ASX'].map(line));
  expect(signsOf(lines)).toBe('AbSx');
  expect(lines.invalid).toHaveLength(1);
});

test.each([
  ['Absox', false, 'ABsox', true],
  ['ABSox', false, 'abSox', false],
  ['Absox', true, 'ABSOX', true],
  ['ABSOX', true, 'absox', false],
  ['sx', false, 'sx', false],
])('select-all of %s, managing: %s', (before, isManage, after, isAll) => {
  const lines = rules.toggleAll(cart(before), isManage);
  expect([signsOf(lines), rules.isAllChecked(lines, isManage)]).toEqual([after, isAll]);
});

test('invalid lines count only in manage mode, whose end unticks what can’t be bought', () => {
  const lines = rules.toggleLine(cart('AbSOx'), line('x'));
  expect(rules.sizeIdsOf(rules.getCountedLines(lines, true)).join('')).toBe('asox');
  expect(rules.sizeIdsOf(rules.getCountedLines(lines, false)).join('')).toBe('aso');
  expect(signsOf(rules.leaveManageMode(lines))).toBe('Absox');
});

test.each([
  ['A', 398, 10, '189.00'],
  ['A', 0, 10, '199.00'],
  ['A', 398, 0, ''],
  ['a', 398, 10, ''],
  ['S', 398, 10, ''],
])('the estimate of %s in a total of %d, with twice %d off', (sign, total, off, estimate) => {
  const discount = { discount_amount: off };
  const held = preview({
    origin_total_amount: total,
    tiered_discount: discount,
    promo_code_discount: discount,
  });
  expect(rules.getRowEstimate(line(sign), held)).toBe(estimate);
});

test.each([
  ['a', 244.3, 45.3],
  ['a', 150, 0],
  ['x', 244.3, 0],
])('the drop of %s, added at %d', (sign, origin_price, drop) => {
  expect(rules.getPriceDrop({ ...line(sign), origin_price })).toBe(drop);
});

const gift = (id: string) => ({ incentive_item: { id, products: [] } });
const withPlan = (join_state: boolean) =>
  preview({
    gift_operation_plans: [
      { id: '6', join_state, incentives: [gift('1'), { incentive_item: {} }, gift('2')] },
    ],
  });

test('each gift of a plan gets a card, and other incentives none', () => {
  expect(getGiftEntries(withPlan(true)).map(({ giftId }) => giftId)).toEqual(['1', '2']);
});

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
