import { CHOICE_LISTS, type PanelFilters } from '@/stores/catalogue/toggleFilter';

/** The keys of the chosen terms, one list for each kind of term. */
export type AllPanelFilters = Required<PanelFilters>;

/** Lists of one's own, which no later change in place reaches. A missing one is empty. */
export function copyPanelFilters(filters: PanelFilters): AllPanelFilters {
  const lists = CHOICE_LISTS.map((name) => [name, [...(filters[name] ?? [])]]);
  return Object.fromEntries(lists);
}
