/*
 * Tests the filter vocabulary, the helpers that turn choices into query variables, and the
 * preloading of the first clothing page. The first group builds its own stores, but the later
 * tests write to the shared `rootStores`, so each sets the state it depends on. The network is
 * mocked, and answers come only when a test calls the captured callback.
 */
import { QNetwork } from '@/api/gateway';
import { toMoment } from '@/platform/clocks';
import { rootStores } from '../index';
import { FiltersTermsStore } from './FiltersTermsStore';
import {
  filterNewFilterTerms,
  getCurrentSeason,
  getFilterSecondFilterTermsWithId,
} from './filterHelpers';
import { getInitialProducts } from './getInitialProducts';

jest.mock('@/api/gateway', () => ({ QNetwork: jest.fn() }));

/**
 * Odd ids count as clothing and even ones as accessories, so of 3, 2 and 1 only 2 is an accessory.
 */
const section = (name: string, parent_slot_id: number | null, ids: number[]) => ({
  name,
  parent_slot_id,
  product_search_slots: ids.map((id) => ({ id, name: `slot ${id}`, clothing: id % 2 === 1 })),
});
const terms = (...ids: number[]) => ids.map((id) => ({ [id]: `slot ${id}` }));
/**
 * The second-level 品类 comes first on purpose: a lookup by name alone would take 11 and 12 for the
 * categories. The ids 3, 2, 1 descend to show that the server's order is kept.
 */
const SECTIONS = [
  section('品类', 1, [11, 12]),
  section('品类', null, [3, 2, 1]),
  section('长度', 1, [21]),
  section('场合', null, [31]),
];

describe('updateFilterTerms', () => {
  test('takes categories and occasions from the top-level sections', () => {
    const store = new FiltersTermsStore();
    store.updateFilterTerms(SECTIONS);
    expect(store).toMatchObject({
      filterTerms: terms(3, 2, 1),
      filterTermsClothing: terms(3, 1),
      filterTermsAccessory: terms(2),
      occasions: terms(31),
      allFilterTerms: terms(11, 12, 3, 2, 1, 21, 31),
    });
  });

  // Null returns before anything but the sections is changed. A lone second-level section still
  // replaces `allFilterTerms`, though categories and occasions stay.
  test.each([
    [null, terms(11, 12, 3, 2, 1, 21, 31)],
    [[section('长度', 1, [21])], terms(21)],
  ])('keeps them when given %j', (sections, allFilterTerms) => {
    const store = new FiltersTermsStore();
    store.updateFilterTerms(SECTIONS);
    store.updateFilterTerms(sections);
    expect(store).toMatchObject({
      product_search_sections: sections ?? [],
      filterTerms: terms(3, 2, 1),
      occasions: terms(31),
      allFilterTerms,
    });
  });
});

// Second-level choices follow the order of the sections, not of the taps: 21, 12, 11 become [11,
// 12] and [21]. An unknown one such as 99 disappears, while occasions pass unchecked, so 32 gets
// through without being in SECTIONS. When dropping 4 leaves no term, the default steps in.
test.each([
  // category terms, second-level terms, occasions → plain terms, slots by section
  [['clothing'], [], [], ['clothing'], undefined],
  [['3', 'accessory', '1'], ['99'], [], ['accessory'], [[3, 1]]],
  [['1'], ['21', '12', '11'], ['31', 32], [], [[1], [11, 12], [21], [31, 32]]],
  // The service has dropped 4.
  [['4', '1'], [], [], [], [[1]]],
  [['4'], [], [], ['clothing'], undefined],
])('filterNewFilterTerms splits %j, %j, %j', (filter_terms, second, occasions, plain, slots) => {
  rootStores.filtersTermsStore.updateFilterTerms(SECTIONS);
  const product_search_sections = slots?.map((ids) => ({
    product_search_slots: ids.map((id) => ({ id, selected: true })),
  }));
  expect(filterNewFilterTerms({ filter_terms }, second, occasions, 'clothing')).toEqual({
    filter_terms: plain,
    search_context: slots ? { product_search_sections } : null,
  });
});

const SECOND_LEVEL = [
  { title: '品类', data: terms(11, 12) },
  { title: '长度', data: terms(21) },
];

test.each([
  [1, SECOND_LEVEL],
  ['1', SECOND_LEVEL],
  ['clothing', []],
  [null, []],
])('the second-level sections of %j', (parentId, sections) => {
  // The added section has no slots, and must be left out rather than shown as a bare title.
  rootStores.filtersTermsStore.updateFilterTerms([...SECTIONS, section('袖长', 1, [])]);
  expect(getFilterSecondFilterTermsWithId(parentId)).toEqual(sections);
});

test('the seasons begin in March, June, September and November', () => {
  jest.useFakeTimers();
  const seasons = Array.from({ length: 12 }, (_, month) => {
    // The first day of each month is tested, so a season that began a month early or late would
    // show.
    jest.setSystemTime(toMoment(`2024-${month + 1}-1`));
    return getCurrentSeason();
  });
  jest.useRealTimers();
  expect(seasons.join(' ')).toBe(
    'winter winter spring spring spring summer summer summer fall fall winter winter',
  );
});

describe('getInitialProducts', () => {
  const { currentCustomerStore: customer, productsClothingStore: clothing } = rootStores;
  const products = [{ id: '1' }] as never[];

  function preload() {
    getInitialProducts();
    // The mock's arguments are read by position: the variables come second and the success
    // callback third.
    const [, variables, onSuccess] = jest.mocked(QNetwork).mock.lastCall ?? [];
    return {
      variables,
      answer: () => onSuccess?.({ data: { product_hybrid: { products } }, idCounter: 1 }),
    };
  }

  test('asks in the order for newcomers, with her season and size setting', () => {
    customer.productsSizeFilter = true;
    customer.season_sort_switch = { options: [], selected_option: 'winter' };
    expect(preload().variables).toMatchObject({
      filters: {
        filter_terms: ['clothing'],
        in_stock_in_my_size: true,
        sort: 'origin_brand_first_and_season_based_recommended',
      },
      search_context: null,
      sorts: { season: 'winter' },
    });
    // The newcomers' order belongs to the request alone; the list's own filters keep theirs.
    expect(clothing.filters.sort).toBe('area_based_popularity_recommended');
  });

  test.each([
    [[], products],
    [products, []],
  ])('with %j in the list when it asks, it keeps %j', (shown, kept) => {
    Object.assign(clothing, { initialProducts: [], productHybird: shown });
    const { answer } = preload();
    // The list is filled between question and answer. The first case still keeps the preloaded
    // products, so what counts is whether the list was empty when the request was made.
    clothing.productHybird = products;
    answer();
    expect(clothing.initialProducts).toEqual(kept);
  });
});
