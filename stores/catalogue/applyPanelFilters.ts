import { CHOICE_LISTS, type FilterChoices, type PanelFilters } from './toggleFilter';

/** Copies the panel's lists into a list's own. One that the panel didn't send stays as it is. */
export function applyPanelFilters(choices: FilterChoices, chosen: PanelFilters): void {
  for (const name of CHOICE_LISTS) {
    const keys = chosen[name]?.slice();
    if (!keys) continue;
    if (name === 'filter_selections' || name === 'secondFilterTerms') choices[name] = keys;
    // The panel sends sizes to every list, also to those that don't filter by size.
    else if (name !== 'in_stock_in_sizes' || choices.filters[name]) choices.filters[name] = keys;
  }
}
