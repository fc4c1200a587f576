/*
 * Keeps the panel's choices as a value apart from the list's own filters. Opening copies those
 * filters, toggling and resetting give a new draft, and the two checks compare a draft with what
 * the panel was opened with. No function here changes the draft or the props that it receives.
 */
import { updatefilterItems } from '@/stores/catalogue/filterHelpers';
import { LISTS_IN_FILTERS } from '@/stores/catalogue/toggleFilter';
import { type AllPanelFilters, copyPanelFilters } from '../copyPanelFilters';
import { isWholeKind } from '../terms';
import type { FilterPanelProps } from './FilterPanelProps';

/** What she has chosen in the panel. The list knows nothing of it until she saves. */
export interface PanelDraft {
  lists: AllPanelFilters;
  isOnFitFirstSwitch: boolean;
}

export function openDraft({ data, isOnFitFirstSwitch = false }: FilterPanelProps): PanelDraft {
  return { lists: copyPanelFilters(data.filters), isOnFitFirstSwitch };
}

export function toggleTerm(
  draft: PanelDraft,
  list: keyof AllPanelFilters,
  key: string,
): PanelDraft {
  // Copied first, because updatefilterItems changes the array that it is given.
  const lists = copyPanelFilters(draft.lists);
  updatefilterItems(lists[list], key);
  // They refined the category that was chosen until now.
  if (list === 'filter_terms') lists.secondFilterTerms = [];
  return { ...draft, lists };
}

export function resetDraft({ data: { productType } }: FilterPanelProps): PanelDraft {
  // A list about a whole kind goes back to that kind as its only category, any other to no
  // category at all.
  const filter_terms = isWholeKind(productType) ? [productType] : [];
  return { lists: copyPanelFilters({ filter_terms }), isOnFitFirstSwitch: false };
}

export function canReset(
  { name, data }: FilterPanelProps,
  { lists, isOnFitFirstSwitch }: PanelDraft,
): boolean {
  // The mall's panel has no section for occasions, so one left in its lists doesn't count.
  // Elsewhere the occasion that the list is about doesn't count either, since it isn't her choice.
  const hasOccasions = name !== 'mall' && name !== 'mallCollection';
  return (
    isOnFitFirstSwitch ||
    lists.filter_terms.some((key) => key !== data.productType) ||
    LISTS_IN_FILTERS.some((name) => name !== 'filter_terms' && lists[name].length > 0) ||
    (hasOccasions && lists.filter_selections.some((key) => key !== data.filterSelectionsDefault))
  );
}

/** Order doesn't count, nor does a list that the opener doesn't filter by. */
export function hasChanged(
  { data, isOnFitFirstSwitch = false }: FilterPanelProps,
  draft: PanelDraft,
): boolean {
  // From ['a', 'b'], ['b', 'a'] is no change, but ['a', 'c'] is one, as 'c' is new. The lengths
  // catch a key that was only dropped.
  const differs = (list: keyof AllPanelFilters) => {
    const [before, now] = [data.filters[list], draft.lists[list]];
    return !!before && (before.length !== now.length || now.some((key) => !before.includes(key)));
  };
  const lists = Object.keys(draft.lists) as (keyof AllPanelFilters)[];
  return draft.isOnFitFirstSwitch !== isOnFitFirstSwitch || lists.some(differs);
}
