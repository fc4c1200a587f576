import type { FilterChoices, PanelFilters } from '@/stores/catalogue/toggleFilter';

/** A list's choices in one record, as its header and the filter panel take them. */
export function getChosenFilters({
  filters,
  filter_selections,
  secondFilterTerms,
}: FilterChoices): PanelFilters {
  return { ...filters, filter_selections, secondFilterTerms };
}
