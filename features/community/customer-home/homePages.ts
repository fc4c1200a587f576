/*
 * Asks for one page of a home's tab and turns it into rows ready to draw. `askHomePage` picks the
 * query by tab and, where both homes have the tab, by whether an id is given. `toPage` then builds
 * the rows and counts the entries, and `toPostPage` adds recording for posts. Asking changes no
 * shared state here: a page carries its `record` function, which the caller runs after accepting
 * the page.
 */
import chunk from 'lodash/chunk';
import compact from 'lodash/compact';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_OTHER_CUSTOMER_FOLLOWS } from '@/api/groups/customerFollow';
import type { QUERY_MY_PERFECT_PRODUCTS } from '@/api/groups/customerHome';
import { sentLength } from '@/api/parseAnswer';
import { ask } from '@/common/requests/ask';
import type { Answer, Maybe, Member } from '@/stores/records';
import type { Post } from '../kit/Post';
import { recordFollows, recordPosts } from '../kit/recordPosts';
import type { ShownPost } from '../photos/ShownPost';
import { onlyActive } from './follow/followLists';
import type { ListType } from './homeTabs';

export const PER_PAGE = 20;

type Follow = Member<Answer<typeof QUERY_OTHER_CUSTOMER_FOLLOWS, 'customer'>, 'customer_follows'>;
export type FollowedCustomer = Member<Follow, 'follow_customer'>;
export type PerfectProduct = Member<
  Member<Answer<typeof QUERY_MY_PERFECT_PRODUCTS, 'me'>, 'perfect_closets'>,
  'product'
>;

/** A row of two has an `index`, which starts again on each page. */
export type HomeRow =
  | { type: 'CustomerPhotos'; post: ShownPost }
  | { type: 'CustomerFollows'; customer: FollowedCustomer }
  | { type: 'PerfectClosets'; index: number; items: PerfectProduct[] }
  | { type: 'StyleAlbum'; items: ShownPost[] }
  | { type: 'FollowCustomerPhotos'; index: number; items: Post[] };

/**
 * `rows.length` cannot stand in for `count`: 20 posts in pairs make 10 rows, and dropped entries
 * make fewer still.
 */
export interface HomePage {
  rows: HomeRow[];
  /** How many entries the service sent. */
  count: number;
  /** Tells the like and follow buttons what the page says. Only for a page that is accepted. */
  record?(): void;
}

/**
 * Null entries are removed before `toRows`, but the count is taken from the list as it came. A
 * missing list gives no rows.
 */
function toPage<Entry>(entries: Maybe<readonly Entry[]>, toRows: (all: Entry[]) => HomeRow[]) {
  return { rows: toRows(compact(entries)), count: sentLength(entries ?? []) };
}

function toPostPage<Entry extends ShownPost>(
  posts: Maybe<readonly Entry[]>,
  toRows: (all: Entry[]) => HomeRow[],
): HomePage {
  return { ...toPage(posts, toRows), record: () => recordPosts(posts) };
}

/** A page of a tab of the customer with this id, or without one of her own home. */
export async function askHomePage(type: ListType, page: number, id?: string): Promise<HomePage> {
  const { customerFollow, customerHome: home, customerPhotos: photos } = SERVICE_TYPES;
  const paging = { page, per_page: PER_PAGE };
  const hers = { ...paging, id: id ?? '' };

  switch (type) {
    case 'CustomerPhotos': {
      const posts = id
        ? (await ask(photos.QUERY_OTHER_CUSTOMER_PHOTOS, hers)).customer?.customer_photos
        : (await ask(photos.QUERY_MY_CUSTOMER_PHOTOS, paging)).my_customer_photos;
      return toPostPage(posts, (all) => all.map((post) => ({ type, post })));
    }
    case 'StyleAlbum': {
      const posts = id
        ? (await ask(home.QUERY_OTHER_CUSTOMER_STYLE_ALBUM, hers)).customer?.customer_photos
        : (await ask(home.QUERY_MY_STYLE_ALBUM, paging)).my_customer_photos;
      // An odd number leaves a last row of one: 5 posts make rows of 2, 2 and 1.
      return toPostPage<ShownPost>(posts, (all) => chunk(all, 2).map((items) => ({ type, items })));
    }
    case 'FollowCustomerPhotos': {
      // The id plays no part here, as `getHomeTabs` offers this tab only in her own home.
      const variables = { ...paging, filter: 'following' } as const;
      const data = await ask(photos.QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME, variables);
      return toPostPage(data.customer_photo_summary?.customer_photos, (all) =>
        chunk(all, 2).map((items, index) => ({ type, index, items })),
      );
    }
    case 'PerfectClosets': {
      const owner = id
        ? (await ask(home.QUERY_CUSTOMER_PERFECT_PRODUCTS, hers)).customer
        : (await ask(home.QUERY_MY_PERFECT_PRODUCTS, paging)).me;
      return toPage(owner?.perfect_closets, (all) => {
        // Entries without a product go before the pairing, so they leave no hole in a row: 5
        // entries of which one has no product make two full rows.
        const products = compact(all.map(({ product }) => product));
        return chunk(products, 2).map((items, index) => ({ type, index, items }));
      });
    }
    case 'CustomerFollows': {
      // Uses `hers` without looking at the id, since `getHomeTabs` offers this tab only in
      // another's home.
      const data = await ask(customerFollow.QUERY_OTHER_CUSTOMER_FOLLOWS, hers);
      const follows = data.customer?.customer_follows;
      const customers = compact(onlyActive(follows).map((follow) => follow.follow_customer));
      // The rows ignore the entries `toPage` offers and use the active customers, while the count
      // still goes by all follows sent. Of 20 follows with 3 given up, 17 become rows.
      return {
        ...toPage(follows, () => customers.map((customer) => ({ type, customer }))),
        // Gets the full list next to the shown customers, so follows that were given up are passed
        // on as well.
        record: () => follows && recordFollows(follows, customers),
      };
    }
  }
}
