/*
 * Checks what a card says of a voucher: its worth, its date, whether it has a button and which
 * goods are still lacking. Each row is a sparse voucher beside the expected result, so the tables
 * also cover missing fields.
 */
import { getDateLine, getShortfall, getWorth, hasUseButton, type Voucher } from './Voucher';

const condition_display = '满200';

test.each<[Voucher, string]>([
  [{ type: 'MemberPromoCode', discount_amount: 80, condition_display }, '¥80'],
  [{ type: 'MemberPromoCode' }, ''],
  [{ type: 'DiscountPromoCode', discount_amount: 30, condition_display }, '¥30满200'],
  [{ type: 'PercentPromoCode', discount_percent: 80 }, '8折'],
  [{ type: 'PercentPromoCode', discount_percent: 88.8, condition_display }, '8.88折满200'],
  [{ type: 'AccessoryCoupon', slot_count: 2 }, '+2'],
  [{ type: 'Other', discount_amount: 5 }, ''],
])('%j is worth "%s"', (voucher, words) => {
  // `join` turns a missing part into nothing, so "¥80" also shows that a member code drops its
  // condition.
  const { before, figure, after, condition } = getWorth(voucher);
  expect([before, figure, after, condition].join('')).toBe(words);
});

// A date of use beats an expiry date, and a text that is no date gives an empty line.
test.each<[Voucher, string]>([
  [{ applied_at: '2024-03-05', expired_at: '2024-04-01' }, '使用日期：2024年03月05日'],
  [{ expiration_date: '2024-04-01' }, '有效期至2024年04月01日'],
  [{ expiration_date: 'soon' }, ''],
])('%j is dated "%s"', (voucher, line) => {
  expect(getDateLine(voucher)).toBe(line);
});

// Goods are undefined when `getShortfall` returns null: the first row has no scope, the last no
// `diff_amount`. The unlisted scope "X" falls back to 配饰.
test.each<[Voucher, boolean, string | undefined]>([
  [{ status: 'Valid', type: 'MemberPromoCode', diff_amount: 5 }, true, undefined],
  [
    { status: 'Valid', charge_type: 'MallOrder', diff_amount: 5, product_scope: 'All' },
    true,
    '商品',
  ],
  [
    { status: 'Valid', type: 'DiscountPromoCode', diff_amount: 5, product_scope: 'X' },
    false,
    '配饰',
  ],
  [{ status: 'Used', type: 'MemberPromoCode', product_scope: 'Clothing' }, false, undefined],
])('%j: button %s, lacks %s', (voucher, hasButton, goods) => {
  expect([hasUseButton(voucher), getShortfall(voucher)?.goods]).toEqual([hasButton, goods]);
});
