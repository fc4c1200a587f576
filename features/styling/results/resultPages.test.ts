/*
 * Checks the pure functions behind the results pager: how products become a flat list of pages,
 * how pages are grouped into stretches, which page opens first, which page an offset rests on, and
 * what a look's video does in a given state.
 */
import { getLookPlayback } from './looks/lookPlayback';
import {
  getInitialIndex,
  getRestingIndex,
  getResultPages,
  getStretches,
  type PageChoice,
  type StylingProduct,
} from './resultPages';

/**
 * Null stands for a product whose list of looks is missing; it still gets a page of its own.
 */
const product = (id: string, looks: string[] | null) =>
  ({ id, recommend_styling_product_units: looks?.map((look) => ({ id: look })) }) as StylingProduct;
const pages = getResultPages([product('1', ['7', '2']), product('2', null), product('3', ['8'])]);

test('each product is followed by its looks, and the last by the closing page', () => {
  expect(pages).toMatchObject([
    { type: 1, index: 0 },
    { type: 2, index: 0, number: 0 },
    { type: 2, index: 0, number: 1 },
    { type: 1, index: 1 },
    { type: 1, index: 2 },
    { type: 2, index: 2, number: 0 },
    { type: 3, index: 3 },
  ]);
  // The count leaves out the product's own page, and the closing page forms a stretch with none.
  expect(getStretches(pages).map(({ start, count }) => `${start}+${count}`)).toEqual([
    '0+2',
    '3+0',
    '4+1',
    '6+0',
  ]);
});

// An id is matched together with its type: '2' is both a product on page 3 and a look on page 2.
// No look has the id '3', so that choice falls back to page 0.
test.each<[PageChoice | undefined, number]>([
  [undefined, 0],
  [{ id: '2', type: 1 }, 3],
  [{ id: '2', type: 2 }, 2],
  [{ id: '3', type: 2 }, 0],
])('%j opens page %i', (choice, index) => {
  expect(getInitialIndex(pages, choice)).toBe(index);
});

// An offset a fraction short of a page counts as that page: 374.4 of 375 is page 1, but 373 is
// still page 0.
test.each([
  [-40, 0],
  [373, 0],
  [374.4, 1],
  [750, 2],
])('offset %d is page %i', (offset, index) => {
  expect(getRestingIndex(offset, 375)).toBe(index);
});

// Each row changes a state in which the video plays.
test.each([
  [{}, 'isUncovered isPlaying'],
  [{ isTimeToplay: false }, 'isCountingDown'],
  [{ loaded: false }, ''],
  [{ isCurrent: false }, ''],
  [{ onCompleted: true }, ''],
  [{ shopwindowVisible: true }, 'isUncovered'],
  [{ favoritesHidden: false }, 'isUncovered'],
  [{ isTimeToplay: false, shopwindowVisible: true }, ''],
  [{ isTimeToplay: false, isInBackground: true }, ''],
  [{ isTimeToplay: false, favoritesHidden: false }, 'isCountingDown'],
])('a look with %j: %s', (change, expected) => {
  const playback = getLookPlayback({
    isCurrent: true,
    loaded: true,
    isTimeToplay: true,
    favoritesHidden: true,
    shopwindowVisible: false,
    onCompleted: false,
    isInBackground: false,
    ...change,
  });
  // The names come in the order in which getLookPlayback returns them, so the expected strings
  // depend on it.
  expect(
    Object.entries(playback)
      .flatMap(([name, holds]) => (holds ? name : []))
      .join(' '),
  ).toBe(expected);
});
