import { chinaNow } from '@/platform/clocks';
import { rootStores } from '../index';
import type { Maybe } from '../records';
import { type Term, toTerm } from './builtInFilterTerms';

type SlotId = string | number;

interface SearchContext {
  product_search_sections: { product_search_slots: { id: number; selected: true }[] }[];
}

/**
 * Splits the choices of a product list into the two variables that product queries take: whatever
 * is a search slot goes into `search_context`, and words like "clothing" stay `filter_terms`.
 */
export function filterNewFilterTerms(
  filters?: { filter_terms: readonly string[] } | null,
  secondFilterTerms: readonly string[] = [],
  occasions: readonly SlotId[] = [],
  /** For a list of one kind: "clothing" or "accessory". */
  defaultTerm?: string,
): { filter_terms?: string[]; search_context?: SearchContext | null } {
  if (!filters) return {};
  const { allFilterTerms, product_search_sections } = rootStores.filtersTermsStore;
  const isSlot = (key: string) => allFilterTerms.some((term) => Object.hasOwn(term, key));

  // A category that the service has dropped since she chose it is on no chip, and would find nothing.
  const offered = filters.filter_terms.filter((key) => isSlot(key) || !/^\d+$/.test(key));
  const chosen = offered.length === 0 && defaultTerm ? [defaultTerm] : offered;

  // Read at each tap on a garment, while the sections hold hundreds of slots.
  const refined = secondFilterTerms.length > 0 ? product_search_sections : [];
  const secondLevel = refined.map((section) =>
    (section.product_search_slots ?? [])
      .map((slot) => String(slot.id))
      .filter((id) => secondFilterTerms.includes(id)),
  );
  const sections = [chosen.filter(isSlot), ...secondLevel, occasions]
    .filter((ids) => ids.length > 0)
    .map((ids) => ({
      product_search_slots: ids.map((id) => ({ id: Number(id), selected: true as const })),
    }));

  return {
    filter_terms: chosen.filter((key) => !isSlot(key)),
    search_context: sections.length > 0 ? { product_search_sections: sections } : null,
  };
}

interface SecondLevelSection {
  title: string;
  data: Term[];
}

/** The sections that refine one category, such as the lengths of a dress. */
export function getFilterSecondFilterTermsWithId(parentId: Maybe<SlotId>): SecondLevelSection[] {
  return rootStores.filtersTermsStore.product_search_sections
    .filter(({ parent_slot_id }) => parent_slot_id && String(parent_slot_id) === String(parentId))
    .map(({ name, product_search_slots }) => ({
      title: name ?? '',
      data: (product_search_slots ?? []).map(toTerm),
    }))
    .filter(({ data }) => data.length > 0);
}

/** Toggles a value in the list itself, and tells whether it was added. */
export function updatefilterItems<Value>(list: Value[], value: Value): boolean {
  const index = list.indexOf(value);
  if (index < 0) list.push(value);
  else list.splice(index, 1);
  return index < 0;
}

export function getCurrentSeason(): 'spring' | 'summer' | 'fall' | 'winter' {
  const month = chinaNow().month() + 1;
  if (month <= 2 || month >= 11) return 'winter';
  if (month <= 5) return 'spring';
  return month <= 8 ? 'summer' : 'fall';
}
