/*
 * Checks the reckoning of yuan and fen, and the texts made from them, with unknown and awkward
 * amounts among the plain ones.
 */
import {
  formatFen,
  fromFen,
  multiplyYuan,
  priceText,
  readYuan,
  subtractYuan,
  sumYuan,
  totalYuan,
} from './yuan';

// toBe allows no rounding error. 1.15 * 100 is 114.99999999999999 in floating point, which rounds
// to 115 fen and so comes back as 1.15.
test.each([
  [sumYuan(69.9, 49.9), 119.8],
  [sumYuan(1.15, null, undefined), 1.15],
  [subtractYuan(119.8, 49.9, 0.1), 69.8],
  [subtractYuan(null, 12.5), -12.5],
  [multiplyYuan(9.9, 3), 29.7],
])('%d is exact', (amount, expected) => {
  expect(amount).toBe(expected);
});

test.each([
  ['69.90', 69.9, '¥69.90'],
  [0, 0, '¥0'],
  ['', null, ''],
  ['待定', null, ''],
  [undefined, null, ''],
])('%j is %j yuan, and reads "%s"', (sum, yuan, text) => {
  expect([readYuan(sum), priceText(sum)]).toEqual([yuan, text]);
});

test('a total is known once all its prices are', () => {
  expect([totalYuan([69.9, '49.9']), totalYuan([69.9, null]), totalYuan([])]).toEqual([
    119.8,
    null,
    null,
  ]);
});

// 4999.9 fen lose their part and give 49.99, where rounding would give 50.
test.each([
  [1234, '12.34', 12.34],
  [5, '0.05', 0.05],
  [1250, '12.50', 12.5],
  [100_000, '1000.00', 1000],
  [4999.9, '49.99', 49.99],
  [null, '0.00', 0],
])('%s fen read %s, or %s', (fen, text, shortest) => {
  expect([formatFen(fen), fromFen(fen)]).toEqual([text, shortest]);
});
