import { rootStores } from '../index';
import { loadStore } from '../persist';

/** What she has begun of her posts waits for her, unless she signs out. What others have begun stays. */
export async function leavePosts(customerId: string | null, isSignOut: boolean): Promise<void> {
  const { customerPhotosStore } = rootStores;
  // Most visits have never read them.
  await loadStore(customerPhotosStore);
  const posts = customerPhotosStore.unfinishedPosts.map((post) => ({ customerId, ...post }));
  customerPhotosStore.unfinishedPost = isSignOut
    ? posts.filter((post) => post.customerId !== customerId)
    : posts;
}
