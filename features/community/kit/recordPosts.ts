import { rootStores } from '@/stores';
import { hearts } from '@/stores/hearts';
import type { Maybe } from '@/stores/records';
import type { PostId } from './Post';

type ListedCustomer = Maybe<{ id?: Maybe<number>; is_follow?: Maybe<boolean> }>;

interface ListedPost {
  id: PostId;
  liked?: boolean | null;
  likes_count?: number | null;
  customer?: ListedCustomer;
}

/**
 * Tells all like and follow buttons what an answer says of its posts. Those that lie deeper in it
 * than its age is noted follow the list that holds them.
 */
export function recordPosts(answer: Maybe<readonly ListedPost[]>, posts = answer): void {
  if (!answer || !posts?.length) return;

  // A document that doesn't ask for the likes must not blank those that are known.
  rootStores.customerPhotosStore.updateLikesStatus(
    posts.flatMap(({ liked = null, likes_count, ...post }) =>
      likes_count !== undefined && hearts.isKnownTo(answer, hearts.key('like', post.id))
        ? { ...post, liked, likes_count }
        : [],
    ),
  );
  recordFollows(
    answer,
    posts.map(({ customer }) => customer),
  );
}

/** A list only adds to those whom she follows. */
export function recordFollows(answer: object, customers: readonly ListedCustomer[]): void {
  rootStores.customerFollowStore.updateFollowCustomerIds(
    customers.flatMap((customer) => {
      const id = customer?.is_follow && customer.id;
      return id && hearts.isKnownTo(answer, hearts.key('follow', id)) ? id : [];
    }),
  );
}
