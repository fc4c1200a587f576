/*
 * Picks one of the store's three category lists to suit the kind of list under the header.
 */
import { rootStores } from '@/stores';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';

/** The categories in a header's first row. */
export function getCategoryTerms(
  filterType?: string,
  collectionProductType?: string | null,
): readonly Term[] {
  const { filterTerms, filterTermsClothing, filterTermsAccessory } = rootStores.filtersTermsStore;
  if (!filterType || filterType === 'closet' || filterType === 'swap_occasion') return filterTerms;
  // A mall goes by its collection type instead. Whatever isn't "accessory" ends up with clothing,
  // including a mall without a type, "brand" and "occasion".
  const kind = filterType === 'mall' ? collectionProductType : filterType;
  return kind === 'accessory' ? filterTermsAccessory : filterTermsClothing;
}
