/*
 * Checks the request variables for an occasion's product list: the sort, the size filters, the
 * season and the search slots. The table cases write a customer straight into the shared store,
 * build new choices and compare the complete answer. The last test leads a single set of choices
 * through a toggle and a reset, and looks at what is left in the search context.
 */
import { ListFilters } from '@/common/products/filters/ListFilters';
import { rootStores } from '@/stores';
import { getOccasionVariables } from './getOccasionVariables';

const VISITOR = { id: null, isSubscriber: false, productsSizeFilter: null };
const MEMBER = { id: '5', isSubscriber: true, productsSizeFilter: true };
const COLOURS = { isPersonalClosetColors: true };

/**
 * Turns each argument into a section of its own, so slots([971], [942]) is two sections with one
 * selected slot apiece.
 */
const slots = (...sections: number[][]) => ({
  product_search_sections: sections.map((ids) => ({
    product_search_slots: ids.map((id) => ({ id, selected: true })),
  })),
});
const newChoices = () => new ListFilters({ defaultTerm: 'clothing', occasionId: '942' });
const UNFILTERED = { page: 1, filter_terms: ['clothing'], color_families: [], temperature: [] };

// biome-ignore format: one line a case
test.each<[string, object, object, string | null, object]>([
  ['a visitor', {}, VISITOR, null, { sort: 'area_based_popularity_recommended', in_stock_in_my_size: false }],
  ['a member', {}, MEMBER, 'winter', { sort: 'fashion_recommended_for_customer_group', in_stock_in_my_size: true }],
  ['accessories have no size', { inAccessory: true }, MEMBER, null, { sort: 'fashion_recommended_for_customer_group' }],
  ["a member's colours", COLOURS, MEMBER, null, { sort: 'clothing_first_and_color_bright', in_stock_in_my_size: true }],
  ['the colours of a visitor who gave no sizes', COLOURS, VISITOR, null, { sort: 'clothing_first_and_color_bright', in_stock_in_my_size: false, in_stock_in_sizes: [] }],
])('%s', (_case, params, customer, season, filters) => {
  // The store outlives a case and nothing restores it, so every case sets all the customer fields
  // it depends on, the season included.
  Object.assign(rootStores.currentCustomerStore, customer, { season_sort_switch: { options: [], selected_option: season } });
  // An undefined `sorts` also matches an answer without that key, but a size filter of false sent
  // for accessories would fail.
  expect(getOccasionVariables(params, newChoices(), 1)).toEqual({
    filters: { ...UNFILTERED, ...filters },
    search_context: slots([942]),
    sorts: season ? { season } : undefined,
  });
});

test('the occasion stays chosen beside a category, and after the panel is reset', () => {
  const choices = newChoices();
  choices.toggle('FILTER_TERMS', '971');
  expect(getOccasionVariables({}, choices, 1)).toMatchObject({
    filters: { filter_terms: [] },
    search_context: slots([971], [942]),
  });

  choices.apply({ filter_terms: ['clothing'], filter_selections: [] });
  expect(getOccasionVariables({}, choices, 1).search_context).toEqual(slots([942]));
});
