/*
 * Checks how filter keys become text: one label, a short summary of sizes, and the keys that the
 * filter bar shows.
 */
import { NON_MEMBER_SIZES } from '@/stores/catalogue/builtInFilterTerms';
import { getChosenKeys } from './getChosenKeys';
import { summarizeChoices } from './header/summarizeChoices';
import { translateTerms } from './translateTerms';

test.each([
  ['rose_gold', '玫瑰金'],
  ['971', '连衣裙'],
  ['XXL', 'XXL'],
])('the key %s reads %s', (key, label) => {
  expect(translateTerms(key)).toBe(label);
});

// Two labels are shown in the order chosen, and dots stand for more. 'OS' is passed over.
test.each([
  [[], ''],
  [['XXL', 'XXXL'], '2XL,3XL及以上'],
  [['OS', 'L', 'S', 'M'], 'L,S...'],
])('the sizes %j are summed up as "%s"', (keys, summary) => {
  expect(summarizeChoices(keys, NON_MEMBER_SIZES)).toBe(summary);
});

// Choosing a size changes the order of the keys. The number 1016 hides the key '1016', and
// 'clothing' doesn't appear.
test.each([
  [undefined, undefined, ['black', '1016', 'cold']],
  [['S'], undefined, ['1016', 'S', 'cold', 'black']],
  [undefined, 1016, ['black', 'cold']],
])('with the sizes %j and without %j the bar shows %j', (in_stock_in_sizes, filterId, keys) => {
  const filters = {
    filter_terms: ['clothing'],
    color_families: ['black'],
    temperature: ['cold'],
    filter_selections: ['1016'],
    in_stock_in_sizes,
  };
  expect(getChosenKeys(filters, filterId)).toEqual(keys);
});
