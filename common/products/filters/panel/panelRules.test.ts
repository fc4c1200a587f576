/*
 * Checks the rules of the filter panel without drawing it: which sections it offers, what a toggle
 * does to its draft, when that draft can be reset or counts as changed, and what a save sends to
 * which list. The cases build a panel with `panelOf`, and a draft with `draftOf` where one is
 * needed, then compare what the panel's functions return. The section tests also depend on the
 * shared terms store, which is filled again before each of them.
 */
import { rootStores } from '@/stores';
import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import { copyPanelFilters } from '../copyPanelFilters';
import type { FilterPanelProps, ProductType } from './FilterPanelProps';
import { getPanelSections } from './getPanelSections';
import { canReset, hasChanged, openDraft, resetDraft, toggleTerm } from './PanelDraft';
import { toSavedFilters } from './toSavedFilters';

type Name = FilterPanelProps['name'];

/**
 * The default occasion is '31' in these panels, so a case can set it against one she chose
 * herself, '32'.
 */
const panelOf = (
  productType: ProductType,
  name: Name = 'products',
  filters: PanelFilters = {},
): FilterPanelProps => ({ name, data: { productType, filters, filterSelectionsDefault: '31' } });

/**
 * The lists pass through `copyPanelFilters` here and in the expected values alike, so a case names
 * only the lists that matter to it.
 */
const draftOf = (lists: PanelFilters, isOnFitFirstSwitch = false) => ({
  lists: copyPanelFilters(lists),
  isOnFitFirstSwitch,
});

describe('sections', () => {
  // Slots 1 and 2 count as clothing and slot 3 doesn't, which the test of the category counts
  // relies on.
  const section = (name: string, parent_slot_id: number | null, ids: number[]) => ({
    name,
    parent_slot_id,
    product_search_slots: ids.map((id) => ({ id, name: `slot ${id}`, clothing: id < 3 })),
  });
  // One joined string checks both which sections there are and their order. The default category
  // '1' is the parent of 长度 and 袖长, so these appear wherever a panel type allows them.
  const headings = (panel: FilterPanelProps, categories = ['1']) =>
    getPanelSections(panel, categories)
      .map(({ heading }) => heading)
      .join(' ');

  beforeEach(() =>
    rootStores.filtersTermsStore.updateFilterTerms([
      section('品类', null, [1, 2, 3]),
      section('长度', 1, [11]),
      section('袖长', 1, [12]),
      section('场合', null, [31]),
    ]),
  );

  // 尺码 comes with the type 'clothing' alone, and 天气 is missing where a panel has accessories only.
  // The mall rows show no 长度 or 袖长 although '1' is chosen.
  test.each<[ProductType, Partial<FilterPanelProps>, string]>([
    ['clothing', {}, '衣服 长度 袖长 尺码 颜色 天气 场合'],
    ['closet-clothing', {}, '衣服 长度 袖长 颜色 天气 场合'],
    ['occasion', {}, '全部品类 长度 袖长 颜色 天气'],
    ['occasion', { hiddenColors: true }, '全部品类 长度 袖长 天气'],
    ['brand', {}, '全部品类 长度 袖长 颜色 天气 场合'],
    ['satisfied-accessory', {}, '配饰 颜色 场合'],
    ['mall', {}, '衣服 配饰 天气'],
    ['mall', { collectionProductType: 'clothing' }, '衣服 天气'],
    ['mall', { collectionProductType: 'accessory' }, '配饰'],
  ])('of %s with %j', (productType, more, expected) => {
    expect(headings({ ...panelOf(productType), ...more })).toBe(expected);
  });

  // Second-level sections need exactly one category besides the whole kind: 'clothing' with '1'
  // leaves one, '1' with '2' leaves two, and 'clothing' alone leaves none.
  test.each([
    [['clothing', '1'], true],
    [['1', '2'], false],
    [['clothing'], false],
  ])('the categories %j are refined: %s', (categories, isRefined) => {
    expect(headings(panelOf('clothing'), categories).includes('长度')).toBe(isRefined);
  });

  test('an occasion offers clothing only, a brand both kinds', () => {
    // The first section holds the categories. Of the slots 1, 2 and 3 an occasion keeps the two
    // marked as clothing, and a brand keeps all three.
    const counts = (['occasion', 'brand'] as const).map(
      (type) => getPanelSections(panelOf(type), [])[0]?.terms.length,
    );
    expect(counts).toEqual([2, 3]);
  });
});

test("only a category drops the second-level terms, and the list's own choices stay", () => {
  const filters = { filter_terms: ['1'], color_families: ['red'], secondFilterTerms: ['11'] };
  // 'red' is already chosen, so toggling it takes it out.
  const recoloured = toggleTerm(
    openDraft(panelOf('brand', 'products', filters)),
    'color_families',
    'red',
  );
  expect(recoloured).toEqual(draftOf({ filter_terms: ['1'], secondFilterTerms: ['11'] }));
  // '11' belongs to the categories chosen before, so adding '2' clears it.
  expect(toggleTerm(recoloured, 'filter_terms', '2')).toEqual(
    draftOf({ filter_terms: ['1', '2'] }),
  );
  // A draft must work on copies: the list behind the panel still has 'red' after the toggle.
  expect(filters.color_families).toEqual(['red']);
});

// A choice that equals the default leaves nothing to reset: 'clothing' alone or the occasion '31'.
// A mall panel has no occasion section, so even '32' doesn't count there, while a temperature
// does.
test.each<[ProductType, Name, PanelFilters, boolean]>([
  ['clothing', 'products', { filter_terms: ['clothing'] }, false],
  ['clothing', 'products', { filter_terms: ['clothing', '1'] }, true],
  ['clothing', 'products', { in_stock_in_sizes: ['S'] }, true],
  ['occasion', 'products', { filter_selections: ['31'] }, false],
  ['brand', 'swap', { filter_selections: ['32'] }, true],
  ['mall', 'mall', { filter_selections: ['32'] }, false],
  ['mall', 'mall', { temperature: ['cold'] }, true],
])('a %s panel of %s with %j can be reset: %s', (productType, name, lists, expected) => {
  expect(canReset(panelOf(productType, name), draftOf(lists))).toBe(expected);
});

// A whole kind goes back to its own key, but a closet panel goes back to no category at all.
test.each<[ProductType, string[]]>([
  ['accessory', ['accessory']],
  ['closet-accessory', []],
])('resetting a %s panel leaves the categories %j', (productType, filter_terms) => {
  expect(resetDraft(panelOf(productType))).toEqual(draftOf({ filter_terms }));
});

// Order doesn't matter, and an empty list equals an absent one. The last row also shows that a
// size is no change in a brand panel, which has no size section.
test.each<[PanelFilters, PanelFilters, boolean]>([
  [{ temperature: ['cold', 'mild'] }, { temperature: ['mild', 'cold'] }, false],
  [{ temperature: ['cold'] }, { temperature: ['mild'] }, true],
  [{ temperature: ['cold'] }, {}, true],
  [{ temperature: [] }, { in_stock_in_sizes: ['S'] }, false],
])('from %j to %j is a change: %s', (before, now, expected) => {
  expect(hasChanged(panelOf('brand', 'products', before), draftOf(now))).toBe(expected);
});

describe('saving', () => {
  // For some types `name` decides as well: 'clothing' reaches three different lists. The two
  // closet rows have no case of their own in `getList`, so there `name` alone picks 'swapCloset'
  // or 'closet'.
  test.each<[ProductType, Name, string]>([
    ['clothing', 'products', 'clothing'],
    ['clothing', 'swap', 'swapClothing'],
    ['clothing', 'occasion', 'occasion'],
    ['accessory', 'products', 'accessories'],
    ['accessory', 'swap', 'swapAccessories'],
    ['occasion', 'products', 'occasion'],
    ['brand', 'products', 'brand'],
    ['collection', 'products', 'collection'],
    ['swap_occasion', 'swap', 'swapOccasion'],
    ['satisfied-clothing', 'swap', 'perfectCloset'],
    ['mall', 'mall', 'mall'],
    ['mall', 'mallCollection', 'mallCollection'],
    ['closet-clothing', 'swap', 'swapCloset'],
    ['closet', 'products', 'closet'],
  ])('a %s panel of %s reaches %s', (productType, name, list) => {
    expect(toSavedFilters(panelOf(productType, name), draftOf({})).list).toBe(list);
  });

  // 'clothing' gives way to '1', and an empty list gets its default back. The fourth row is opened
  // from an occasion, so it gets the default '31' too. A brand has no default category and stays
  // empty.
  test.each<[ProductType, Name, PanelFilters, PanelFilters]>([
    ['clothing', 'products', { filter_terms: ['clothing', '1'] }, { filter_terms: ['1'] }],
    ['accessory', 'swap', {}, { filter_terms: ['accessory'] }],
    ['occasion', 'products', {}, { filter_terms: ['clothing'] }],
    ['clothing', 'occasion', {}, { filter_terms: ['clothing'], filter_selections: ['31'] }],
    ['brand', 'products', {}, {}],
  ])('a %s panel of %s sends %j as %j', (productType, name, chosen, sent) => {
    const { filters } = toSavedFilters(panelOf(productType, name), draftOf(chosen));
    expect(filters).toEqual(copyPanelFilters(sent));
  });
});
