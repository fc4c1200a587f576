/*
 * Flattens the store's filter terms into id and label pairs.
 */
import { rootStores } from '../../../../stores';

export interface Categories {
  terms: { id: string; label: string }[];
  chosen: readonly string[];
  toggle(id: string): void;
}

/**
 * Entries [{a: 'A', b: 'B'}, {c: 'C'}] become three terms. A type other than 'accessory' gets the
 * clothing ones.
 */
export function getCategoryTerms(productType: string): Categories['terms'] {
  const { filterTermsAccessory, filterTermsClothing } = rootStores.filtersTermsStore;
  const terms = productType === 'accessory' ? filterTermsAccessory : filterTermsClothing;
  return terms.flatMap((term) => Object.entries(term)).map(([id, label]) => ({ id, label }));
}
