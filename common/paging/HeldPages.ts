import isEqual from 'lodash/isEqual';
import { makeObservable, observable } from 'mobx';
import type { Maybe } from '@/stores/records';
import type { Pages } from './PagedLoader';

/** Returns the items of a new page that may be shown. */
export type DropRepeats<Item> = (
  page: readonly Item[],
  shown: readonly Item[],
  /** The items that the page before added. */
  lastAdded: readonly Item[],
) => readonly Item[];

export interface PageRules<Data, Item> {
  /** Page 1 may be read twice, a later one once. Nothing means that the answer lacks its list. */
  itemsOf(data: Data, page: number): Maybe<readonly Item[]>;
  /** The end rule. It gets the page's items before repeats are dropped. */
  hasMore(items: readonly unknown[], data: Data): boolean;
  /** Without it every item is shown, so records need no id. */
  dropRepeats?: DropRepeats<NoInfer<Item>>;
  /** For a feed that pages by the service's cursor: the one that this answer names as the next. */
  cursorOf?(data: Data): Maybe<string>;
}

/** The pages of a list that lives and dies with its screen. */
export class HeldPages<Data, Item> implements Pages<Data> {
  items: readonly Item[] = [];
  page = 1;
  isMore = true;
  /** Empty for the first page. */
  cursor = '';
  private lastAdded: readonly Item[] = [];
  private firstPage: readonly Item[] = [];

  constructor(private readonly getRules: () => PageRules<Data, Item>) {
    makeObservable(this, { items: observable.ref, page: observable, isMore: observable });
  }

  rewind() {
    this.page = 1;
    this.isMore = true;
    this.cursor = '';
  }

  add(data: Data, page: number) {
    const { itemsOf, hasMore, dropRepeats, cursorOf } = this.getRules();
    const arrived = itemsOf(data, page) ?? [];
    if (page === 1) this.firstPage = arrived;
    const [shown, lastAdded] = page === 1 ? [[], []] : [this.items, this.lastAdded];

    this.lastAdded = dropRepeats?.(arrived, shown, lastAdded) ?? arrived;
    this.items = [...shown, ...this.lastAdded];
    this.page = page + 1;
    this.isMore = hasMore(arrived, data);
    this.cursor = cursorOf?.(data) ?? '';
  }

  beginsWith(data: Data) {
    return isEqual(this.getRules().itemsOf(data, 1) ?? [], this.firstPage);
  }

  clear() {
    this.items = [];
  }
}
