import union from 'lodash/union';
import { CHOICE_LISTS, type PanelFilters } from '@/stores/catalogue/toggleFilter';
import { isWholeKind } from './terms';

/** The chosen terms in the order of the chip bar, but for the one that the list is about. */
export function getChosenKeys(filters: PanelFilters, filterId?: string | number | null): string[] {
  const first: (keyof PanelFilters)[] = filters.in_stock_in_sizes
    ? ['filter_terms', 'secondFilterTerms', 'filter_selections', 'in_stock_in_sizes', 'temperature']
    : ['filter_terms', 'secondFilterTerms', 'color_families', 'filter_selections'];

  return union(first, CHOICE_LISTS)
    .flatMap((list) => filters[list]?.slice() ?? [])
    .filter((key) => !isWholeKind(key) && String(key) !== String(filterId));
}
