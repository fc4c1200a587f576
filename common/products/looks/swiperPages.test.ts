/*
 * Checks the wrap at both ends, and that lists of one or two products repeat a page instead of
 * leaving the range.
 */
import { getReachablePages } from './swiperPages';

test.each([
  ['the last lies before the first', 0, 5, [4, 0, 1]],
  ['the first follows the last', 4, 5, [3, 4, 0]],
  ['of two, the other lies on both sides', 1, 2, [0, 1, 0]],
  ['a single one has no neighbour', 0, 1, [0, 0, 0]],
])('the pages within a swipe: %s', (_name, page, count, pages) => {
  expect(getReachablePages(page, count)).toEqual(pages);
});
