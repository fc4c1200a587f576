import { sentLength } from '@/api/parseAnswer';
import { defineStore } from '../defineStore';
import { hearts } from '../hearts';
import type { KnownProduct, RentalProduct } from '../product/CardProduct';
import type { Maybe } from '../records';
import { storeAnswer } from '../storeAnswer';
import { applyPanelFilters } from './applyPanelFilters';
import { CHOICE_FIELDS, type FilterKind, type PanelFilters, toggleFilter } from './toggleFilter';

/** Stands in for what the screen that adds a product hasn't asked for. */
const UNKNOWN = {
  type: null,
  title: null,
  brand: null,
  category: null,
  catalogue_photos: null,
  swappable: null,
  tote_slot: null,
} satisfies Omit<RentalProduct, 'id'>;

const fillIn = ({ category, ...product }: KnownProduct): RentalProduct => ({
  ...UNKNOWN,
  ...product,
  category: category ? { accessory: null, ...category } : null,
});

interface ClosetFilters {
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

function firstOfEachId(products: readonly RentalProduct[]): RentalProduct[] {
  const seen = new Set<RentalProduct['id']>();
  return products.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** The wish closet: which products are in it, and the state of its list. */
export class ClosetStore {
  closetIds: string[] = [];
  /** The chosen occasions, as slot ids. */
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];
  products: readonly RentalProduct[] = [];
  filters = newClosetFilters();
  isMore = true;

  constructor() {
    defineStore<ClosetStore>(this, {
      changeInside: CHOICE_FIELDS,
    });
  }

  /** Returns whether she has changed the closet since it was asked for. */
  updateClosetIds(me: { closet: Maybe<readonly Pick<RentalProduct, 'id'>[]> }): boolean {
    const answered = (me.closet ?? []).flatMap(({ id }) => id ?? []);
    const isKnown = (id: string) => hearts.isKnownTo(me, hearts.key('closet', id));
    const closetIds = [...answered.filter(isKnown), ...this.closetIds.filter((id) => !isKnown(id))];
    return storeAnswer<ClosetStore>(this, me, { closetIds });
  }

  addToCloset(productOrList: KnownProduct | readonly KnownProduct[]): void {
    const added = firstOfEachId([productOrList].flat().map(fillIn));
    const newIds = added.flatMap(({ id }) => id ?? []).filter((id) => !this.closetIds.includes(id));
    const unlisted = added.filter(({ id }) => !this.products.some((listed) => listed.id === id));
    this.closetIds = [...this.closetIds, ...newIds];
    this.products = [...unlisted, ...this.products];
  }

  /** The product stays in the list until that reloads, so that a slip can be taken back. */
  removeFromCloset(idOrList: RentalProduct['id'] | readonly RentalProduct['id'][]): void {
    const removed = [idOrList].flat();
    this.closetIds = this.closetIds.filter((id) => !removed.includes(id));
  }

  addProducts(page: readonly RentalProduct[]): void {
    this.products = firstOfEachId([...this.products, ...page]);
    if (sentLength(page) < this.filters.per_page) this.isMore = false;
  }

  refreshProducts(): void {
    this.filters.page = 1;
    this.isMore = true;
  }

  cleanProducts(): void {
    this.products = [];
  }

  updateFilters(kind: FilterKind, value: string): void {
    toggleFilter(this, kind, value);
  }

  applyPanelFilters(chosen: PanelFilters): void {
    applyPanelFilters(this, chosen);
  }

  cleanFilters(): void {
    this.filters = { ...newClosetFilters(), page: this.filters.page };
  }

  resetFilter(): void {
    this.filters = newClosetFilters();
    this.filter_selections = [];
    this.secondFilterTerms = [];
  }
}
