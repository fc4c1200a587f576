/** How the new-arrival feed is put together from the service's lists. */
import { onlyOnce } from '@/common/paging/pagingRules';
import { isFresh } from '@/common/products/isFresh';
import type { Maybe } from '@/stores/records';

export interface FeedEntry {
  __typename?: string;
  id: string | number | null;
  activated_at?: Maybe<string>;
  displayed_in_new_arrival_at?: Maybe<string>;
}

type Entries = Maybe<readonly FeedEntry[]>;
type Wrappers = Maybe<readonly { product?: Maybe<FeedEntry>; customer_photo?: Maybe<FeedEntry> }[]>;

interface Mix {
  current_active_new_hybrid_extend?: Maybe<{
    active_new_in_stock_products?: Entries;
    best_featured_customer_photos?: Entries;
    ensembles?: Entries;
  }>;
  product_just_in_stock?: Maybe<{ items?: Wrappers }>;
}

const LEADING_ENTRIES = 20;
const BACK_IN_STOCK_ENTRIES = 15;

export const unwrap = (wrappers: Wrappers) =>
  (wrappers ?? []).flatMap(({ product, customer_photo }) => product ?? customer_photo ?? []);

/** The fresh entries lead. Photos and collections drop in anywhere among those that follow. */
export function mixFirstPage(page: readonly FeedEntry[], mix: Mix, random = Math.random) {
  const { active_new_in_stock_products, best_featured_customer_photos, ensembles } =
    mix.current_active_new_hybrid_extend ?? {};
  const fresh = page.filter((entry) =>
    isFresh(entry.displayed_in_new_arrival_at ?? entry.activated_at),
  );

  const following = [
    ...(active_new_in_stock_products ?? []).slice(0, Math.max(0, LEADING_ENTRIES - fresh.length)),
    ...page.filter((entry) => !fresh.includes(entry)),
    ...unwrap(mix.product_just_in_stock?.items?.slice(0, BACK_IN_STOCK_ENTRIES)),
  ];
  for (const entry of [...(best_featured_customer_photos ?? []), ...(ensembles ?? [])]) {
    following.splice(Math.floor(random() * following.length), 0, entry);
  }
  return onlyOnce([...fresh, ...following]);
}

/** Puts one product before every two entries, taking them off the queue while it lasts. */
export const mixLaterPage = (page: readonly FeedEntry[], queue: FeedEntry[]) =>
  page.flatMap((entry, index) => (index % 2 === 0 ? [...queue.splice(0, 1), entry] : entry));
