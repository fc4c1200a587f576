import type { Pages } from './PagedLoader';

interface ListStore {
  filters: { page: number };
  isMore: boolean;
  refreshProducts(): void;
  cleanProducts(): void;
}

/**
 * The pages of a list that a store keeps. `append` hands it an answer; it has its own end rule. While
 * `isPreload` says so, page 1 follows what the store holds instead of replacing it.
 */
export function storePages<Data, Item>(
  store: ListStore,
  getItems: () => readonly Item[],
  append: (data: Data) => void,
  isPreload = () => false,
) {
  return {
    get items() {
      return getItems();
    },
    get page() {
      return store.filters.page;
    },
    get isMore() {
      return store.isMore;
    },
    rewind: store.refreshProducts,
    clear: store.cleanProducts,
    add(data: Data, page: number) {
      if (page === 1 && !isPreload()) store.cleanProducts();
      store.filters.page = page + 1;
      append(data);
    },
  } satisfies Pages<Data>;
}
