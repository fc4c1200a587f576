/*
 * Checks the focused index at offsets before, within and at the end of a row.
 */
import { getFocusIndexByOffset } from './getFocusIndexByOffset';

/**
 * Offset 1200 lies 900 past the header, which is two rows of 400 and a quarter more, so the answer
 * is index 6.
 */
const geometry = { headerLength: 300, averageCellLength: 400, rowLength: 2 };

test.each([
  ['at the very top', 0, 0],
  ['just before the first row', 280, 1],
  ['at the start of the third row', 1100, 5],
  ['at exactly 15 % of it', 1160, 4],
  ['a quarter into it', 1200, 6],
  ['three quarters into it', 1400, 7],
  ['at its last point', 1499, undefined],
])('the focus %s', (_name, offset, index) => {
  expect(getFocusIndexByOffset(offset, geometry)).toBe(index);
});
