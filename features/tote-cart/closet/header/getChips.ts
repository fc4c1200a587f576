import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { getChosenKeys } from '@/common/products/filters/getChosenKeys';
import type { FilterChoices, FilterKind } from '@/stores/catalogue/toggleFilter';

/** One for each chosen term. The first list that holds it gives its kind; a second-level term has none. */
export function getChips(choices: FilterChoices) {
  const lists: [FilterKind, string[] | undefined][] = [
    ['FILTER_TERMS', choices.filters.filter_terms],
    ['COLOR_FAMILIES', choices.filters.color_families],
    ['TEMPERATURE', choices.filters.temperature],
    ['OCCASION', choices.filter_selections],
  ];
  return getChosenKeys(getChosenFilters(choices)).map((key) => ({
    key,
    kind: lists.find(([, keys]) => keys?.includes(key))?.[0],
  }));
}
