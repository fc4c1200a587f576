import { sentLength } from '@/api/parseAnswer';
import { defineStore } from '../defineStore';
import type { CardProduct } from '../product/CardProduct';
import { filterSameProducts } from '../product/filterSameProducts';
import type { Maybe, ProductHybrid } from '../records';
import { savedRecord } from '../savedKinds';
import { applyPanelFilters } from './applyPanelFilters';
import { type HybridItem, placeExternalItems } from './placeExternalItems';
import { CHOICE_FIELDS, type FilterKind, type PanelFilters, toggleFilter } from './toggleFilter';

interface ClothingFilters {
  color_families: string[];
  /** "clothing", or the slot ids of the chosen categories. */
  filter_terms: string[];
  /** The next page to ask for. */
  page: number;
  per_page: number;
  sort: string;
  temperature: string[];
  in_stock_in_sizes: string[];
}

function newClothingFilters(): ClothingFilters {
  return {
    color_families: [],
    filter_terms: ['clothing'],
    page: 1,
    per_page: 20,
    sort: 'area_based_popularity_recommended',
    temperature: [],
    in_stock_in_sizes: [],
  };
}

/** The clothing list of the products tab. Only the chosen sizes survive a restart. */
export class ProductsClothingStore {
  /** The preloaded first page, until the list takes it over. */
  initialProducts: readonly CardProduct[] = [];
  /** The products alone, against which a new page is cleared of repeats. */
  products: readonly CardProduct[] = [];
  /** What the list draws: the products with photos, looks and collections among them. */
  productHybird: readonly HybridItem[] = [];
  filters = newClothingFilters();
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  isMore = true;

  constructor() {
    defineStore<ProductsClothingStore>(this, {
      changeInside: CHOICE_FIELDS,
      saved: {
        key: 'productsClothingStore',
        fields: { filters: savedRecord(newClothingFilters, ['in_stock_in_sizes']) },
      },
    });
  }

  updateInitialProducts(products: readonly CardProduct[]): void {
    this.initialProducts = products;
  }

  /** A visitor's page, or the preloaded one. A short page is the last. */
  addPreProducts(page: readonly CardProduct[]): void {
    this.productHybird = [...this.productHybird, ...filterSameProducts(this.productHybird, page)];
    if (sentLength(page) < this.filters.per_page) this.isMore = false;
  }

  /** A signed-in customer's page. It may be short with more to come: only an empty one ends. */
  addProducts(hybrid: Maybe<ProductHybrid>): void {
    if (!hybrid?.products?.length) {
      this.isMore = false;
      return;
    }
    const added = filterSameProducts(this.products, hybrid.products);
    this.products = [...this.products, ...added];
    this.insertExternalItems([...this.productHybird, ...added], hybrid);
  }

  insertExternalItems(items: readonly HybridItem[], hybrid: ProductHybrid): void {
    this.productHybird = placeExternalItems(items, hybrid);
  }

  refreshProducts(): void {
    this.filters.page = 1;
    this.isMore = true;
  }

  cleanProducts(): void {
    this.products = [];
    this.productHybird = [];
  }

  /** The chosen sizes and the preloaded page stay. */
  resetProducts(): void {
    Object.assign(this.filters, this.getInitFilter());
    this.filter_selections = [];
    this.secondFilterTerms = [];
    this.isMore = true;
    this.cleanProducts();
  }

  getInitFilter(): Omit<ClothingFilters, 'in_stock_in_sizes'> {
    const { in_stock_in_sizes: _sizes, ...filters } = newClothingFilters();
    return filters;
  }

  /** With `keep`, a value that is chosen already stays chosen. */
  updateFilters(kind: FilterKind, value: string, keep = false): void {
    toggleFilter(this, kind, value, { defaultTerm: 'clothing', keep });
  }

  applyPanelFilters(chosen: PanelFilters): void {
    applyPanelFilters(this, chosen);
  }

  cleanFilters(): void {
    this.filters = { ...newClothingFilters(), page: this.filters.page };
  }

  cleanFilterSize(): void {
    this.filters.in_stock_in_sizes = [];
  }
}
