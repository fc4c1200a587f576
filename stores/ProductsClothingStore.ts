import { defineStore } from './defineStore';
import type { ListProduct, Member, ProductHybrid } from './records';
import { savedRecord } from './savedKinds';

/** The list tells its items apart by their `__typename`. */
export type HybridItem =
  ListProduct | Member<ProductHybrid, 'browse_collections' | 'looks' | 'customer_photos'>;

export interface ClothingFilters {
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
  initialProducts: readonly ListProduct[] = [];
  /** The products alone, against which a new page is cleared of repeats. */
  products: readonly ListProduct[] = [];
  /** What the list draws: the products with photos, looks and collections among them. */
  productHybird: readonly HybridItem[] = [];
  filters = newClothingFilters();
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  isMore = true;

  constructor() {
    defineStore<ProductsClothingStore>(this, {
      byReference: ['initialProducts', 'products', 'productHybird'],
      saved: { filters: savedRecord(newClothingFilters, ['in_stock_in_sizes']) },
    });
  }

  updateInitialProducts(products: readonly ListProduct[]): void {
    this.initialProducts = products;
  }

  cleanFilterSize(): void {
    this.filters.in_stock_in_sizes = [];
  }
}
