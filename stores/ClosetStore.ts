import type { QUERY_CLOSET } from '../api/groups/closet';
import { defineStore } from './defineStore';
import type { Answer, Maybe } from './records';

export type ClosetProduct = Answer<typeof QUERY_CLOSET, 'products'>;

export interface ClosetFilters {
  color_families: string[];
  /** Empty for every kind of product. */
  filter_terms: string[];
  /** The next page to ask for. */
  page: number;
  per_page: number;
  temperature: string[];
  /** Set by the list before each query. */
  sort?: string;
}

function newClosetFilters(): ClosetFilters {
  return { color_families: [], filter_terms: [], page: 1, per_page: 20, temperature: [] };
}

/** The wish closet: which products are in it, and the state of its list. */
export class ClosetStore {
  closetIds: string[] = [];
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  products: readonly ClosetProduct[] = [];
  filters = newClosetFilters();
  isMore = true;

  constructor() {
    defineStore<ClosetStore>(this, { byReference: ['products'] });
  }

  updateClosetIds(products: Maybe<readonly Pick<ClosetProduct, 'id'>[]>): void {
    this.closetIds = (products ?? []).flatMap(({ id }) => id ?? []);
  }
}
