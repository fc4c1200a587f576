import isEqual from 'lodash/isEqual';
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
  let firstPage: Data;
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
      if (page === 1) firstPage = data;
      store.filters.page = page + 1;
      append(data);
    },
    beginsWith: (data: Data) => isEqual(data, firstPage),
  } satisfies Pages<Data>;
}
