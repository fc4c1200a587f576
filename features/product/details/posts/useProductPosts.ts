/*
 * Loads the posts about a product two at a time through usePagedList. askForPage turns each answer
 * into the posts and a flag for further pages; the list reads both, and onAnswer passes the posts
 * to recordPosts.
 */
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CUSTOMER_PHOTOS_IN_PRODUCT } from '@/api/groups/customerPhotos';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { recordPosts } from '@/features/community/kit/recordPosts';
import { afterInteractions } from '@/platform/device/afterInteractions';
import type { Answer, Member } from '@/stores/records';

export type ProductPost = Member<
  Answer<typeof QUERY_CUSTOMER_PHOTOS_IN_PRODUCT, 'product'>,
  'customer_photos_v2'
>;

const PER_PAGE = 2;

async function askForPage(id: string, page: number) {
  // The posts stand far down, so the page's opening goes first.
  if (page === 1) await new Promise<void>(afterInteractions);
  const document = SERVICE_TYPES.customerPhotos.QUERY_CUSTOMER_PHOTOS_IN_PRODUCT;
  const { product } = await ask(document, { id, page, limit: PER_PAGE });
  // An answer without a product becomes null. Otherwise page is compared with the page count: 1 of
  // 3 leaves more, 3 of 3 doesn't, and a missing count is taken as 0, which ends the list.
  if (!product) return null;
  return { posts: product.customer_photos_v2, isMore: page < (product.customer_photos_pages ?? 0) };
}

/** The members' posts that show a product. */
export const useProductPosts = (productId: string) =>
  usePagedList({
    request: (page) => askForPage(productId, page),
    itemsOf: ({ posts }) => posts,
    hasMore: (_posts, { isMore }) => isMore,
    onAnswer: ({ posts }) => recordPosts(posts),
  });

export type ProductPosts = ReturnType<typeof useProductPosts>;
