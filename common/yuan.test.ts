import { multiplyYuan, subtractYuan, sumYuan } from './yuan';

test.each([
  [sumYuan(69.9, 49.9), 119.8],
  [sumYuan(1.15, null, undefined), 1.15],
  [subtractYuan(119.8, 49.9, 0.1), 69.8],
  [subtractYuan(null, 12.5), -12.5],
  [multiplyYuan(9.9, 3), 29.7],
])('%d is exact', (amount, expected) => {
  expect(amount).toBe(expected);
});
