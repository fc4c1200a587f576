import type { PanelFilters } from '@/stores/catalogue/applyPanelFilters';
import { isWholeKind } from './terms';

/** The chosen terms in the order of the chip bar, but for the one that the list is about. */
export function getChosenKeys(filters: PanelFilters, filterId?: string | number | null): string[] {
  const { filter_terms, secondFilterTerms, filter_selections } = filters;
  const { in_stock_in_sizes, temperature, color_families } = filters;
  const others = in_stock_in_sizes
    ? [filter_selections, in_stock_in_sizes, temperature, color_families]
    : [color_families, filter_selections, temperature];

  return [filter_terms, secondFilterTerms, ...others]
    .flatMap((keys) => keys?.slice() ?? [])
    .filter((key) => !isWholeKind(key) && String(key) !== String(filterId));
}
