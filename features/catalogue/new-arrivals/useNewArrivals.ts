import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { onlyOnce } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { rootStores } from '@/stores';
import { type FeedEntry, mixFirstPage, mixLaterPage, unwrap } from './mixFeed';

async function askPage(page: number, inner_page: string) {
  const data = await ask(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_HYBIRD, {
    inner_page,
    per_page: page === 1 ? 28 : 20,
    ...(rootStores.currentCustomerStore.isSubscriber && { filters: { prior_fit: true } }),
  });
  return data.current_active_new_hybrid;
}

/** Pages through the feed. Its first page shows at once, and is then rebuilt into the mix. */
export function useNewArrivals() {
  const seasonProducts = useRef<FeedEntry[]>([]);
  /** The first page whose mix is awaited. */
  const mixing = useRef<readonly FeedEntry[] | null>(null);
  const isEndMissed = useRef(false);

  const list = usePagedList({
    request: askPage,
    itemsOf: (feed, page) =>
      page === 1 ? unwrap(feed.items) : mixLaterPage(unwrap(feed.items), seasonProducts.current),
    cursorOf: (feed) => feed.next_inner_page,
    hasMore: (_items, feed) => !!feed.next_inner_page,
    dropRepeats: onlyOnce,
    onReplace: () => void mix(),
    mayLoadMore() {
      isEndMissed.current = !!mixing.current;
      return !mixing.current;
    },
  });

  async function mix() {
    const firstPage = list.items;
    mixing.current = firstPage;
    // A failure isn't shown: the page then stays as the service sent it.
    const answer = await ask(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_HYBIRD_V1, {}).catch(
      () => null,
    );
    if (mixing.current !== firstPage) return;

    mixing.current = null;
    seasonProducts.current = [
      ...(answer?.current_active_new_hybrid_extend?.in_stock_and_season_products ?? []),
    ];
    if (answer) list.pages.items = mixFirstPage(firstPage, answer);
    if (isEndMissed.current) list.loadMore();
  }

  useSignInChange({
    onSignIn() {
      list.restart();
      list.pages.items = [];
      mixing.current = null;
    },
  });
  return list;
}
