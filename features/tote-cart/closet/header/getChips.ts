/*
 * Turns the chosen filters into a flat list of keys, each with its kind.
 */
import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { getChosenKeys } from '@/common/products/filters/getChosenKeys';
import { type FilterChoices, kindOf } from '@/stores/catalogue/toggleFilter';

/** One for each chosen term. */
export function getChips(choices: FilterChoices) {
  // The kind is looked up by key alone, so a key in two lists gets the same kind twice.
  const filters = getChosenFilters(choices);
  return getChosenKeys(filters).map((key) => ({ key, kind: kindOf(filters, key) }));
}
