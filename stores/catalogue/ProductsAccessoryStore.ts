/*
 * Holds one paged product list and the choices that narrow it. Pages are appended until a short
 * one clears `isMore`. Going back to page 1 and emptying the list are separate steps, and
 * resetProducts does both besides dropping the choices. Toggles and panel choices are written by
 * helpers that take the whole store.
 */
import { sentLength } from '@/api/parseAnswer';
import { defineStore } from '../defineStore';
import type { CardProduct } from '../product/CardProduct';
import { filterSameProducts } from '../product/filterSameProducts';
import { applyPanelFilters } from './applyPanelFilters';
import { CHOICE_FIELDS, type FilterKind, type PanelFilters, toggleFilter } from './toggleFilter';

interface AccessoryFilters {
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

/**
 * Builds new arrays at each call, so a change made inside the current lists can't carry over into
 * the next reset.
 */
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
  products: readonly CardProduct[] = [];
  filters = newAccessoryFilters();
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  isMore = true;

  constructor() {
    defineStore<ProductsAccessoryStore>(this, {
      changeInside: CHOICE_FIELDS,
    });
  }

  addProducts(page: readonly CardProduct[]): void {
    this.products = [...this.products, ...filterSameProducts(this.products, page)];
    // The given page is measured, not what is left of it: 20 products with 5 repeats add 15 and
    // leave `isMore` true.
    if (sentLength(page) < this.filters.per_page) this.isMore = false;
  }

  refreshProducts(): void {
    this.filters.page = 1;
    this.isMore = true;
  }

  cleanProducts(): void {
    this.products = [];
  }

  resetProducts(): void {
    this.filters = newAccessoryFilters();
    this.filter_selections = [];
    this.secondFilterTerms = [];
    this.isMore = true;
    this.cleanProducts();
  }

  updateFilters(kind: FilterKind, value: string): void {
    toggleFilter(this, kind, value, { defaultTerm: 'accessory', hasWeather: false });
  }

  applyPanelFilters(chosen: PanelFilters): void {
    applyPanelFilters(this, chosen);
  }

  cleanFilters(): void {
    // The page number stays, and `temperature` goes, as new filters have none. Occasions and
    // second-level terms aren't touched.
    this.filters = { ...newAccessoryFilters(), page: this.filters.page };
  }
}
