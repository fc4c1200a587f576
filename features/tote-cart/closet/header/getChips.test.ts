/*
 * Checks which chips a set of chosen filters gives, in what order and of what kind. Each case
 * fills a new ListFilters, so no choice leaks into the next case.
 */
import { ListFilters } from '@/common/products/filters/ListFilters';
import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import { getChips } from './getChips';

// biome-ignore format: one line a case
test.each<[string, PanelFilters, [string, string?][]]>([
  ['a whole kind gets none', { filter_terms: ['clothing'] }, []],
  [
    'categories, second level, colours, occasions, weather',
    { temperature: ['cold'], filter_selections: ['1016'], color_families: ['red'], secondFilterTerms: ['1000'], filter_terms: ['971'] },
    [['971', 'FILTER_TERMS'], ['1000'], ['red', 'COLOR_FAMILIES'], ['1016', 'OCCASION'], ['cold', 'TEMPERATURE']],
  ],
  ['a term in two lists gets two, both as a category', { filter_terms: ['971'], filter_selections: ['971'] }, [['971', 'FILTER_TERMS'], ['971', 'FILTER_TERMS']]],
])('%s', (_case, chosen, chips) => {
  // A case may leave out a chip's kind, as ['1000'] does: the chip is then expected to have an
  // undefined kind.
  const choices = new ListFilters();
  choices.apply(chosen);
  expect(getChips(choices)).toEqual(chips.map(([key, kind]) => ({ key, kind })));
});
