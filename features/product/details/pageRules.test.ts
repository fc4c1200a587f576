/*
 * Checks three rules of the product page: how similar products fall into rows, which state the
 * mall bar takes, and which banner follows an add. The first two are called with plain data. The
 * banner tests work on the shared rootStores instead, so they depend on the setup before each case
 * and on fake timers.
 */
import { rootStores } from '@/stores';
import { reset } from '@/stores/forget';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import { answered } from '@/testing/answered';
import { getMallBarState } from '../kit/mall/mallCartRules';
import { takeBarBanner } from './actions/takeBarBanner';
import { getPageRows, hasEndLine } from './getPageRows';
import type { SimilarProduct } from './ProductPage';

// Each letter is the id of one product. At two to a row, 'abcde' makes three rows with the last
// one short. The end line needs more than four products, so 'abcd' goes without.
test.each([
  ['', [], false],
  ['a', ['0 a'], false],
  ['abcd', ['0 ab', '1 cd'], false],
  ['abcde', ['0 ab', '1 cd', '2 e'], true],
])('the similar products "%s" make the rows %j, with an end line: %s', (ids, expected, ends) => {
  const similarProducts = [...ids].map((id) => ({ id }) as SimilarProduct);
  // Section names are plain strings; they become empty arrays, which flatMap drops, so only the
  // rows of similar products are compared.
  const rows = getPageRows({ isMall: false, isOpening: false, posts: [], similarProducts }).flatMap(
    (row) =>
      typeof row === 'object' && 'items' in row
        ? `${row.index} ${row.items.map(({ id }) => id).join('')}`
        : [],
  );
  expect([rows, hasEndLine(similarProducts)]).toEqual([expected, ends]);
});

describe('the mall', () => {
  // The cart holds a single line, the product 'held' in size M.
  const lines = [{ product: { id: 'held' }, product_size: { id: 'M' } }];

  // A missing swappable gives 'unknown' but null gives 'soldOut', so the two mustn't be treated
  // alike. 'withdrawn' wins even though that product is in the cart in the very size chosen.
  test.each([
    [{ id: 'new' }, 'M', 'unknown'],
    [{ id: 'new', swappable: null }, 'M', 'soldOut'],
    [{ id: 'held', swappable: false, disabled: true }, 'M', 'withdrawn'],
    [{ id: 'new', swappable: true }, null, 'add'],
    [{ id: 'held', swappable: true }, null, 'inCart'],
    [{ id: 'held', swappable: true }, 'M', 'inCart'],
    [{ id: 'held', swappable: true }, 'L', 'replaceSize'],
  ])('has for %j in the size %s the bar "%s"', (product, id, state) => {
    expect(getMallBarState(product, id ? { id } : null, lines)).toBe(state);
  });
});

describe('the banner after an add', () => {
  const { currentCustomerStore, recommendServiceStore, toteCartStore } = rootStores;
  // One item that takes both of two slots, in her second tote. Each case below changes at most one
  // thing about this start, which shows that every condition is needed for 'freeService'.
  const filled = { clothing_items: [{ slot: 2 }], max_clothing_count: 2, nth_tote: 2 };

  // The recommendation store is shared between cases, so shows counted in one would carry over
  // into the next without the reset.
  beforeEach(() => {
    jest.useFakeTimers();
    reset(recommendServiceStore);
    recommendServiceStore.updateRecommendServiceBanner({ id: '1', recommend_stylist: null });
  });
  afterEach(() => jest.useRealTimers());

  // The last column is the banner expected. Only 'recommendService' counts as a reminder shown, so
  // totalShowTimes stays 0 when 'freeService' is given.
  test.each([
    ['fills her second tote', 'Clothing', {}, true, 'freeService'],
    ['is an accessory', 'Accessory', {}, true, 'recommendService'],
    ['leaves a slot', 'Clothing', { max_clothing_count: 3 }, true, 'recommendService'],
    ['fills her third tote', 'Clothing', { nth_tote: 3 }, true, 'recommendService'],
    ['has the service already', 'Clothing', { with_free_service: true }, true, 'recommendService'],
    ['comes after her first month', 'Clothing', {}, false, 'recommendService'],
  ])('that %s', (_name, type, cart, isFirstMonth, banner) => {
    toteCartStore.updateToteCart(answered({ ...filled, ...cart } as ToteCart));
    currentCustomerStore.inFirstMonthAndMonthlySubscriber = isFirstMonth;
    expect(takeBarBanner({ type })).toBe(banner);
    const { totalShowTimes } = recommendServiceStore.recommendServiceRemind;
    expect(totalShowTimes).toBe(banner === 'freeService' ? 0 : 1);
  });

  test('reminds her of the looks once a day, three times in all', () => {
    // The numbers are hours that pass before each try. The first shows, 23 hours later is too
    // soon, and one more hour completes the day. The next comes 24 hours after that as the third,
    // and the last is refused although another day has gone by.
    const shown = [0, 23, 1, 24, 24].map((hours) => {
      jest.advanceTimersByTime(hours * 60 * 60 * 1000);
      return !!takeBarBanner({ type: 'Accessory' });
    });
    expect(shown).toEqual([true, false, true, true, false]);
  });
});
