/*
 * Loads the new-arrival feed page by page and mixes other lists into it. The first page is
 * requested together with the extras, which are partly merged at once and partly kept as a queue
 * of season products. Later pages draw on that queue until it is used up, so the first page has to
 * be answered before them.
 */
import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { onlyOnce } from '@/common/paging/pagingRules';
import type { ListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import type { CollectionEntry, CustomerPhotoEntry } from '@/common/products/list/ListItem';
import { ask } from '@/common/requests/ask';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import { mixFirstPage, mixLaterPage, unwrap } from './mixFeed';

export type FeedEntry = CardProduct | CollectionEntry | CustomerPhotoEntry;

async function askPage(page: number, inner_page: string) {
  // The page number decides only the size, and the cursor the place in the feed. For anyone but a
  // subscriber the spread adds no filter.
  const data = await ask(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_HYBIRD, {
    inner_page,
    per_page: page === 1 ? 28 : 20,
    ...(rootStores.currentCustomerStore.isSubscriber && { filters: { prior_fit: true } }),
  });
  return data.current_active_new_hybrid;
}

/** Pages through the feed. Its first page waits for what is mixed into it. */
export function useNewArrivals(scroll: ListScroll) {
  /** To be mixed into later pages. */
  const seasonProducts = useRef<FeedEntry[]>([]);

  const list = usePagedList({
    async request(page, cursor) {
      // Both requests run side by side, and if either is rejected the whole page fails.
      const [feed, extras] = await Promise.all([
        askPage(page, cursor),
        page === 1 ? ask(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_HYBIRD_V1, {}) : null,
      ]);
      if (!feed) return null;
      const entries = unwrap<FeedEntry>(feed.items);
      const { next_inner_page } = feed;
      if (!extras) return { next_inner_page, items: mixLaterPage(entries, seasonProducts.current) };
      const { in_stock_and_season_products: later } = extras.current_active_new_hybrid_extend ?? {};
      // A copy, because mixLaterPage removes what it uses. Starting over replaces whatever was
      // left from the last run.
      seasonProducts.current = [...(later ?? [])];
      return { next_inner_page, items: mixFirstPage<FeedEntry>(entries, extras) };
    },
    itemsOf: ({ items }) => items,
    cursorOf: ({ next_inner_page }) => next_inner_page,
    // The end is told by a missing cursor, not by a short or empty page.
    hasMore: (_items, { next_inner_page }) => !!next_inner_page,
    dropRepeats: onlyOnce,
    scroll,
  });

  // The request depends on whether she is a subscriber, so the pages loaded before she signed in
  // may not suit her.
  useSignInChange({
    onSignIn() {
      list.pages.clear();
      list.startOver();
    },
  });
  return list;
}
