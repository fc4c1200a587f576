/** How the new-arrival feed is put together from the service's lists. */
import { onlyOnce } from '@/common/paging/pagingRules';
import { isFresh } from '@/common/products/isFresh';
import type { Maybe } from '@/stores/records';

interface Dated {
  __typename?: string;
  id: string | number | null;
  activated_at?: Maybe<string>;
  displayed_in_new_arrival_at?: Maybe<string>;
}

type Entries<Entry> = Maybe<readonly Entry[]>;
type Wrappers<Entry> = Maybe<readonly { product?: Maybe<Entry>; customer_photo?: Maybe<Entry> }[]>;

interface Mix<Entry> {
  current_active_new_hybrid_extend?: Maybe<{
    active_new_in_stock_products?: Entries<Entry>;
    best_featured_customer_photos?: Entries<Entry>;
    ensembles?: Entries<Entry>;
  }>;
  product_just_in_stock?: Maybe<{ items?: Wrappers<Entry> }>;
}

const LEADING_ENTRIES = 20;
const BACK_IN_STOCK_ENTRIES = 15;

/**
 * The product wins if a wrapper holds both. A wrapper with neither adds nothing, because flatMap
 * flattens the empty array away.
 */
export const unwrap = <Entry>(wrappers: Wrappers<Entry>): Entry[] =>
  (wrappers ?? []).flatMap(({ product, customer_photo }) => product ?? customer_photo ?? []);

/** The fresh entries lead. Photos and collections drop in anywhere among those that follow. */
export function mixFirstPage<Entry extends Dated>(
  page: readonly Entry[],
  mix: Mix<Entry>,
  random = Math.random,
) {
  const { active_new_in_stock_products, best_featured_customer_photos, ensembles } =
    mix.current_active_new_hybrid_extend ?? {};
  // The date of display counts before that of activation, which is used just for entries without
  // the former.
  const fresh = page.filter((entry) =>
    isFresh(entry.displayed_in_new_arrival_at ?? entry.activated_at),
  );

  // Newly stocked products fill the lead up to 20: 5 fresh entries let in 15. For 24 the bound is
  // held at 0, since slice(0, -4) would let in nearly the whole list.
  const following = [
    ...(active_new_in_stock_products ?? []).slice(0, Math.max(0, LEADING_ENTRIES - fresh.length)),
    ...page.filter((entry) => !fresh.includes(entry)),
    ...unwrap(mix.product_just_in_stock?.items?.slice(0, BACK_IN_STOCK_ENTRIES)),
  ];
  // The length is read anew for each entry, so later ones can also land among those just put in.
  // The place is below the length, so nothing goes after the last entry, and in an empty list it
  // is 0.
  for (const entry of [...(best_featured_customer_photos ?? []), ...(ensembles ?? [])]) {
    following.splice(Math.floor(random() * following.length), 0, entry);
  }
  // Repeats are dropped after the merge, since the same entry can come from several lists. The
  // fresh ones stand first, so theirs is the copy that stays.
  return onlyOnce([...fresh, ...following]);
}

/** Puts one product before every two entries, taking them off the queue while it lasts. */
export const mixLaterPage = <Entry>(page: readonly Entry[], queue: Entry[]) =>
  page.flatMap((entry, index) => (index % 2 === 0 ? [...queue.splice(0, 1), entry] : entry));
