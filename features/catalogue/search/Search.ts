import xor from 'lodash/xor';
import { makeObservable, observable } from 'mobx';
import type { SEARCH_PRODUCTS } from '@/api/groups/search';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ListItem } from '@/common/products/list/ListItem';
import type { Answer } from '@/stores/records';

export const SEARCH_KINDS = ['secondary_categories', 'color_families', 'temperature'] as const;

export type SearchKind = (typeof SEARCH_KINDS)[number];
type SearchAnswer = Answer<typeof SEARCH_PRODUCTS, 'search_products'>;

/** A kind appears once she has touched it, and stays when its last key is dropped. */
type SearchFilter = { in_product_mall: boolean } & { [Kind in SearchKind]?: string[] };

/** One keyword's search: how she has narrowed it, and what she did with the results. */
export class Search {
  filter: SearchFilter;
  /** The chips of the latest answer: undefined before the first, null when nothing matches. */
  offer: SearchAnswer['filter'] | undefined = undefined;
  private isProductCode = false;
  private taps = 0;
  private readonly seen = new Set<ListItem['id']>();

  constructor(
    readonly keyword: string,
    isMall: boolean,
  ) {
    this.filter = { in_product_mall: isMall };
    makeObservable(this, { filter: observable.ref, offer: observable.ref });
  }

  get chosenKeys(): string[] {
    return Object.values(this.filter).flatMap((keys) => (Array.isArray(keys) ? keys : []));
  }

  toggle(kind: SearchKind, key: string) {
    this.filter = { ...this.filter, [kind]: xor(this.filter[kind], [key]) };
  }

  noteAnswer({ filter, search_product_code }: SearchAnswer) {
    this.offer = filter;
    if (search_product_code) this.isProductCode = true;
  }

  noteSeen = (products: readonly Pick<ListItem, 'id'>[]) => {
    for (const { id } of products) this.seen.add(id);
  };

  noteTap() {
    this.taps += 1;
  }

  /** Tells analytics what happened since the last report. Looking up a code isn't a search. */
  report(resultCount: number) {
    if (this.isProductCode) return;
    AnalyticsTracker.onEvent({
      id: 'search_result_page',
      attributes: {
        keyword: this.keyword,
        filter: JSON.stringify(this.filter),
        browse_product_amount: this.seen.size,
        result_amount: resultCount,
        click_product_amount: this.taps,
        search_entrance: '选衣页顶部入口',
      },
    });
    this.seen.clear();
    this.taps = 0;
  }
}
