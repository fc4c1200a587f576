/*
 * Checks that credit is capped at the price, negative credit counts as zero and an unknown price
 * stays null.
 */
import { calculatingPrice } from './calculatingPrice';

test.each([
  [199, 50, 149, 50],
  [199, 300, 0, 199],
  [69.9, 49.8, 20.1, 49.8],
  [199, -5, 199, 0],
  ['69.9', 9.9, 60, 9.9],
  [null, 50, null, null],
])('%s yuan with a credit of %s leave %s', (basePrice, credit, price, creditUsed) => {
  expect(calculatingPrice(basePrice, credit)).toEqual({ price, creditUsed });
});
