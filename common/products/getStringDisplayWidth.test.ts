/*
 * Checks cell widths: '，' takes two, and 👗 four, as two UTF-16 units.
 */
import { getStringDisplayWidth } from './getStringDisplayWidth';

test.each([
  ['', 0],
  ['Tee~', 4],
  ['A字裙，', 7],
  ['👗', 4],
])('"%s" is %i cells wide', (text, width) => {
  expect(getStringDisplayWidth(text)).toBe(width);
});
