/*
 * Likes a post or takes the like back. After the sign-in check, tapHeart gets the wanted state,
 * showLike to adjust the store by one, the matching mutation, and accept, which puts the service's
 * own figures in place of that estimate.
 */
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_LIKE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import { emit } from '@/common/events/events';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { mutateOrFail } from '@/common/requests/mutate';
import { tapHeart } from '@/common/requests/tapHeart';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';
import { hearts } from '@/stores/hearts';
import type { Answer, Maybe, Member } from '@/stores/records';
import { isCurrentCustomer } from '../isCurrentCustomer';
import type { PostId } from '../Post';

type LikedPost = Member<
  Answer<typeof MUTATION_LIKE_CUSTOMER_PHOTO, 'LikeCustomerPhoto'>,
  'customer_photo'
>;

export function toggleLike(id: PostId, onSignIn?: () => void): void {
  if (!requireSignIn(onSignIn)) return;

  const { MUTATION_LIKE_CUSTOMER_PHOTO, MUTATION_DISLIKE_CUSTOMER_PHOTO } =
    SERVICE_TYPES.customerPhotos;
  const variables = { input: { customer_photo_id: String(id) } };
  // Settled before anything is shown, so send still picks the right mutation once showLike has
  // changed the stored status. A status of null counts as not liked.
  const isOn = !rootStores.customerPhotosStore.getLikeStatus(id).liked;
  tapHeart(hearts.key('like', id), {
    isOn,
    show: (liked) => showLike(id, liked),
    send: async () =>
      isOn
        ? (await mutateOrFail(MUTATION_LIKE_CUSTOMER_PHOTO, variables)).LikeCustomerPhoto
        : (await mutateOrFail(MUTATION_DISLIKE_CUSTOMER_PHOTO, variables)).DislikeCustomerPhoto,
    onTaken: (answer) => accept(answer?.customer_photo),
  });
}

function showLike(id: PostId, liked: boolean) {
  const { customerPhotosStore } = rootStores;
  const before = customerPhotosStore.getLikeStatus(id);
  // Keeps a repeated call from counting twice: from 3 and not liked, showing a like gives 4, and
  // showing it again leaves 4.
  if (!!before.liked === liked) return;
  const likes_count = (before.likes_count ?? 0) + (liked ? 1 : -1);
  customerPhotosStore.updateLikesStatus([{ id, liked, likes_count }]);
}

function accept(post: Maybe<LikedPost> | undefined) {
  if (!post) return;
  // The count may differ from the estimate, since others like the post too: 3 becomes 4 at the
  // tap, and an answer of 5 then replaces it.
  rootStores.customerPhotosStore.updateLikesStatus([post]);
  // Likes on her own post change her own totals, so only then are those loaded again.
  if (isCurrentCustomer(post.customer)) loadPostCounts();
  emit('postLiked', { author: post.customer });
}
