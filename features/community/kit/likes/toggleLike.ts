import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import type { MUTATION_LIKE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import { emit } from '@/common/events/events';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import { isCurrentCustomer } from '../isCurrentCustomer';
import type { PostId } from '../Post';

export type LikedPost = Member<
  Answer<typeof MUTATION_LIKE_CUSTOMER_PHOTO, 'LikeCustomerPhoto'>,
  'customer_photo'
>;

/** Shows at once, and every tap is sent. After a failure it stays until a list brings the truth. */
export function toggleLike(id: PostId, onSignIn?: () => void): void {
  const { currentCustomerStore, customerPhotosStore } = rootStores;
  if (!currentCustomerStore.id) {
    currentCustomerStore.setLoginModalVisible(true, onSignIn);
    return;
  }

  const before = customerPhotosStore.getLikeStatus(id);
  const liked = !before.liked;
  const likes_count = (before.likes_count ?? 0) + (liked ? 1 : -1);
  customerPhotosStore.updateLikesStatus([{ id, liked, likes_count }]);

  const documents = SERVICE_TYPES.customerPhotos;
  const variables = { input: { customer_photo_id: String(id) } };
  if (liked) {
    Mutate(documents.MUTATION_LIKE_CUSTOMER_PHOTO, variables, ({ data }) =>
      accept(data.LikeCustomerPhoto?.customer_photo),
    );
  } else {
    Mutate(documents.MUTATION_DISLIKE_CUSTOMER_PHOTO, variables, ({ data }) =>
      accept(data.DislikeCustomerPhoto?.customer_photo),
    );
  }
}

function accept(customer_photo: Maybe<LikedPost>) {
  if (!customer_photo) return;
  rootStores.customerPhotosStore.updateLikesStatus([customer_photo]);
  if (isCurrentCustomer(customer_photo.customer)) loadPostCounts();
  emit('postLiked', { author: customer_photo.customer });
}
