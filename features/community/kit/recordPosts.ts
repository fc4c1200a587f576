import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { PostId } from './Post';

interface ListedPost {
  id: PostId;
  liked?: boolean | null;
  likes_count?: number | null;
  customer?: Maybe<{ id?: Maybe<number>; is_follow?: Maybe<boolean> }>;
}

/** Tells all like and follow buttons what an answer says of its posts. */
export function recordPosts(posts: Maybe<readonly ListedPost[]>): void {
  if (!posts?.length) return;
  const { customerFollowStore, customerPhotosStore } = rootStores;

  // A document that doesn't ask for the likes must not blank those that are known.
  customerPhotosStore.updateLikesStatus(
    posts.flatMap(({ liked = null, likes_count, ...post }) =>
      likes_count === undefined ? [] : { ...post, liked, likes_count },
    ),
  );
  customerFollowStore.updateFollowCustomerIds(
    posts.flatMap(({ customer }) => (customer?.is_follow && customer.id) || []),
  );
}
