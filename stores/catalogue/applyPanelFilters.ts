import type { FilterChoices } from './toggleFilter';

/** The `filters` that the filter panel sends when it is saved. */
export type PanelFilters = Partial<FilterChoices['filters'] & Omit<FilterChoices, 'filters'>>;

/** Copies the panel's lists into a list's own. One that the panel didn't send stays as it is. */
export function applyPanelFilters(choices: FilterChoices, chosen: PanelFilters): void {
  for (const name of ['filter_terms', 'color_families', 'temperature'] as const) {
    if (chosen[name]) choices.filters[name] = [...chosen[name]];
  }
  for (const name of ['filter_selections', 'secondFilterTerms'] as const) {
    if (chosen[name]) choices[name] = [...chosen[name]];
  }
  // The panel sends sizes to every list, also to those that don't filter by size.
  if (chosen.in_stock_in_sizes && choices.filters.in_stock_in_sizes) {
    choices.filters.in_stock_in_sizes = [...chosen.in_stock_in_sizes];
  }
}
