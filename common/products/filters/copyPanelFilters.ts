import type { PanelFilters } from '@/stores/catalogue/applyPanelFilters';

/** The keys of the chosen terms, one list for each kind of term. */
export type AllPanelFilters = Required<PanelFilters>;

/** Lists of one's own, which no later change in place reaches. A missing one is empty. */
export function copyPanelFilters(filters: PanelFilters): AllPanelFilters {
  return {
    filter_terms: [...(filters.filter_terms ?? [])],
    color_families: [...(filters.color_families ?? [])],
    temperature: [...(filters.temperature ?? [])],
    filter_selections: [...(filters.filter_selections ?? [])],
    secondFilterTerms: [...(filters.secondFilterTerms ?? [])],
    in_stock_in_sizes: [...(filters.in_stock_in_sizes ?? [])],
  };
}
