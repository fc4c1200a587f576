/*
 * Collects brands page by page. `addBrands` appends without removing duplicates and leaves `page`
 * as it is, so the caller has to advance it.
 */
import type { QUERY_BRANDS } from '@/api/groups/brands';
import { defineStore } from '../defineStore';
import type { Answer } from '../records';

type Brand = Answer<typeof QUERY_BRANDS, 'brands'>;

/** A paged list of brands. */
export class BrandsStore {
  brands: readonly Brand[] = [];
  page = 0;
  per_page = 50;
  sort = 'name_asc';

  constructor() {
    defineStore<BrandsStore>(this, {
      keeps: 'all',
    });
  }

  addBrands(brands: readonly Brand[]): void {
    this.brands = [...this.brands, ...brands];
  }

  /**
   * `sort` and `per_page` survive, so a reload keeps its order.
   */
  cleanBrands(): void {
    this.brands = [];
    this.page = 0;
  }
}
