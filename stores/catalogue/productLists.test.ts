/*
 * Drives the clothing, accessory and closet stores through taps on filters, saved filter panels
 * and incoming pages, then compares what they hold. The tables run one test body against several
 * stores, so the rows show where the lists differ. Filter events are read from a spy on the
 * reporter. Since the stores live in `rootStores` and outlast a test, they are put back before
 * each one.
 */
import { answered } from '@/testing/answered';
import { forget } from '../forget';
import { rootStores } from '../index';
import { reporter } from '../reporter';

const onEvent = jest.spyOn(reporter, 'onEvent');

const {
  productsClothingStore: clothing,
  productsAccessoryStore: accessory,
  closetStore: closet,
} = rootStores;
const lists = { clothing, accessory, closet };

const withIds = (...ids: (string | number)[]) => ids.map((id) => ({ id: String(id) })) as never[];
const page = (first: number, length: number) =>
  withIds(...Array.from({ length }, (_, offset) => first + offset));
const idsOf = (items: readonly { id: unknown }[]) => items.map(({ id }) => id).join('');
const lastEvent = () => onEvent.mock.lastCall?.[0];

beforeEach(() => {
  // Clothing needs both calls: cleanFilters empties the sizes but keeps `page` and
  // `filter_selections`, while resetProducts does the reverse.
  clothing.cleanFilters();
  clothing.resetProducts();
  accessory.resetProducts();
  forget(closet);
});

describe('updateFilters', () => {
  // A second tap on a term drops it. For clothing, ['clothing'] becomes ['971'] and then [],
  // whereupon the default term returns; the closet has no default, so its list stays empty.
  test.each([
    ['clothing', ['971'], ['971'], '筛选'],
    ['clothing', ['971', '972'], ['971', '972'], '筛选'],
    ['clothing', ['971', '971'], ['clothing'], '反选'],
    ['accessory', ['982'], ['982'], '筛选'],
    ['accessory', ['982', '982'], ['accessory'], '反选'],
    ['closet', ['971', '971'], [], '反选'],
  ] as const)('%s: the categories %j leave %j', (name, taps, terms, op_type) => {
    const store = lists[name];
    for (const term of taps) {
      // Planted before each tap, so that the empty list expected below shows the category tap
      // cleared it.
      store.secondFilterTerms = ['1013'];
      store.updateFilters('FILTER_TERMS', term);
    }
    expect([store.filters.filter_terms, store.secondFilterTerms]).toEqual([terms, []]);
    expect(lastEvent()).toMatchObject({ id: 'filter', attributes: { type: '品类', op_type } });
  });

  // A kind that a list doesn't offer falls back to `secondFilterTerms`, and the event then carries
  // the raw kind as its type. A section's title is sent without the prefix 'section '.
  test.each([
    ['clothing', 'TEMPERATURE', 'filters.temperature', '天气'],
    ['clothing', 'IN_STOCK_IN_SIZES', 'filters.in_stock_in_sizes', '尺码'],
    ['clothing', 'COLOR_FAMILIES', 'filters.color_families', '颜色'],
    ['clothing', 'OCCASION', 'filter_selections', '场合'],
    ['clothing', 'section 裙长', 'secondFilterTerms', '裙长'],
    ['accessory', 'TEMPERATURE', 'secondFilterTerms', 'TEMPERATURE'],
    ['closet', 'IN_STOCK_IN_SIZES', 'secondFilterTerms', 'IN_STOCK_IN_SIZES'],
    ['closet', undefined, 'secondFilterTerms', undefined],
  ] as const)('%s: %s goes to %s', (name, kind, path, type) => {
    const store = lists[name];
    store.applyPanelFilters({ temperature: [], in_stock_in_sizes: [] });
    store.updateFilters(kind, 'x');
    expect(store).toHaveProperty(path, ['x']);
    expect(lastEvent()?.attributes).toEqual({ filter: 'x', type, op_type: '筛选' });
    store.updateFilters(kind, 'x');
    expect(store).toHaveProperty(path, []);
  });

  test('a kept size is added once and stays', () => {
    clothing.updateFilters('IN_STOCK_IN_SIZES', 'M', true);
    clothing.updateFilters('IN_STOCK_IN_SIZES', 'M', true);
    expect(clothing.filters.in_stock_in_sizes).toEqual(['M']);
  });
});

test.each([
  [{ filter_terms: ['986'], secondFilterTerms: [] }, ['986'], []],
  [{ color_families: ['red'] }, ['982'], ['1013']],
])('the panel saves %j over an old category', (chosen, terms, secondFilterTerms) => {
  accessory.updateFilters('FILTER_TERMS', '982');
  // Comes after the category, because a category tap empties the second-level terms.
  accessory.updateFilters('section 款式', '1013');
  accessory.applyPanelFilters(chosen);
  expect(accessory).toMatchObject({ filters: { filter_terms: terms }, secondFilterTerms });
});

test.each([
  ['resetProducts', { page: 1, in_stock_in_sizes: ['S'] }, []],
  ['cleanFilters', { page: 3, in_stock_in_sizes: [] }, ['1016']],
] as const)('%s of the clothing list leaves %j', (action, filters, filter_selections) => {
  clothing.applyPanelFilters({
    filter_terms: ['971'],
    in_stock_in_sizes: ['S'],
    filter_selections: ['1016'],
  });
  clothing.filters.page = 3;
  clothing[action]();
  expect(clothing).toMatchObject({
    filters: { ...filters, filter_terms: ['clothing'] },
    filter_selections,
  });
});

describe('a second page', () => {
  // The adders are taken off their stores and called as plain functions, so they must work without
  // their `this`. The lists are read through functions, once both pages are in.
  const paths = {
    visitor: [clothing, clothing.addPreProducts, () => clothing.productHybird],
    customer: [
      clothing,
      (products: never[]) => clothing.addProducts({ products } as never),
      () => clothing.productHybird,
    ],
    accessory: [accessory, accessory.addProducts, () => accessory.products],
    closet: [closet, closet.addProducts, () => closet.products],
  } as const;

  // Ids 18 to 37 share three with 1 to 20, hence 20 + 17 = 37. Whether more follows is judged by
  // the page as received, not by its 17 new products. For a customer 7 products are enough, where
  // the other lists stop at 19.
  test.each([
    // list, page length (its first three repeat) → items shown, more to come
    ['visitor', 20, 37, true],
    ['visitor', 19, 36, false],
    ['customer', 7, 24, true],
    ['customer', 0, 20, false],
    ['accessory', 20, 37, true],
    ['accessory', 19, 36, false],
    ['closet', 20, 37, true],
    ['closet', 19, 36, false],
  ] as const)('%s: of %i shows %i in all, more: %s', (path, length, shown, isMore) => {
    const [store, addPage, items] = paths[path];
    addPage(page(1, 20));
    addPage(page(18, length));
    expect([items().length, store.isMore]).toEqual([shown, isMore]);
  });
});

test.each([
  // positions of the photos P Q, the looks L M and the collections → the list
  [[0, 1], [2, 3], 'A', [4], 'P1L2A3'],
  [[3], [3], 'A', [3], '123'],
  [null, [], 'AB', [3, 8], '123A'],
  [null, null, 'ABC', [0, 4], 'A123B'],
])('places photos at %j, looks at %j, %s at %j', (photos, looks, names, collections, list) => {
  // Two products are there beforehand, so the positions have to count across pages. In the first
  // row P at 0 gives P123, L at 2 gives P1L23 and A at 4 gives P1L2A3.
  clothing.addProducts({ products: page(1, 2) } as never);
  clothing.addProducts({
    products: page(3, 1),
    customer_photos: withIds('P', 'Q'),
    looks: withIds('L', 'M'),
    browse_collections: withIds(...names),
    indexes: {
      customer_photo_indexes: photos,
      look_indexes: looks,
      browse_collection_indexes: collections,
    },
  });
  expect([idsOf(clothing.productHybird), idsOf(clothing.products)]).toEqual([list, '123']);
});

// Product 2 is in the closet already but not yet listed, so it still joins the list: 2 and 3 go
// before 1, then 4 before them all.
test('the closet takes a product once, in front, and a removal leaves it listed', () => {
  closet.updateClosetIds(answered({ closet: withIds(1, 2) }));
  closet.addProducts(withIds(1));
  closet.addToCloset(withIds(1, 2, 3, 3));
  closet.addToCloset({ id: '4' });
  expect([closet.closetIds.join(''), idsOf(closet.products)]).toEqual(['1234', '4231']);

  closet.removeFromCloset('1');
  closet.removeFromCloset(['3', '9']);
  expect([closet.closetIds.join(''), idsOf(closet.products)]).toEqual(['24', '4231']);
});
