import { defineStore } from './defineStore';
import type { ListProduct } from './records';

export interface AccessoryFilters {
  color_families: string[];
  /** "accessory", or the slot ids of the chosen categories. */
  filter_terms: string[];
  /** The next page to ask for. */
  page: number;
  per_page: number;
  sort: string;
  /** Present once the filter panel has been used. */
  temperature?: string[];
}

function newAccessoryFilters(): AccessoryFilters {
  return {
    color_families: [],
    filter_terms: ['accessory'],
    page: 1,
    per_page: 20,
    sort: 'area_based_popularity_recommended',
  };
}

/** The accessory list of the products tab. */
export class ProductsAccessoryStore {
  products: readonly ListProduct[] = [];
  filters = newAccessoryFilters();
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  isMore = true;

  constructor() {
    defineStore<ProductsAccessoryStore>(this, { byReference: ['products'] });
  }
}
