import { SERVICE_TYPES } from '@/api';
import type { MUTATION_LIKE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import { emit } from '@/common/events/events';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import { isCurrentCustomer } from '../isCurrentCustomer';
import type { PostId } from '../Post';

export type LikedPost = Member<
  Answer<typeof MUTATION_LIKE_CUSTOMER_PHOTO, 'LikeCustomerPhoto'>,
  'customer_photo'
>;

const sender = new Sender();

/** Shows at once, and every tap is sent. After a failure the heart goes back. */
export function toggleLike(id: PostId, onSignIn?: () => void): void {
  const { currentCustomerStore, customerPhotosStore } = rootStores;
  if (!currentCustomerStore.id) {
    currentCustomerStore.setLoginModalVisible(true, onSignIn);
    return;
  }

  const liked = !customerPhotosStore.getLikeStatus(id).liked;
  showLike(id, liked);
  const documents = SERVICE_TYPES.customerPhotos;
  const variables = { input: { customer_photo_id: String(id) } };
  const outcomes = { everyTap: true, failureText: null, onFailure: () => showLike(id, !liked) };
  if (liked) {
    sender.mutate(documents.MUTATION_LIKE_CUSTOMER_PHOTO, variables, {
      ...outcomes,
      onAnswer: (data) => accept(data.LikeCustomerPhoto?.customer_photo),
    });
  } else {
    sender.mutate(documents.MUTATION_DISLIKE_CUSTOMER_PHOTO, variables, {
      ...outcomes,
      onAnswer: (data) => accept(data.DislikeCustomerPhoto?.customer_photo),
    });
  }
}

/** Does nothing if another tap has said so already. */
function showLike(id: PostId, liked: boolean) {
  const { customerPhotosStore } = rootStores;
  const before = customerPhotosStore.getLikeStatus(id);
  if (!!before.liked === liked) return;
  const likes_count = (before.likes_count ?? 0) + (liked ? 1 : -1);
  customerPhotosStore.updateLikesStatus([{ id, liked, likes_count }]);
}

function accept(customer_photo: Maybe<LikedPost>) {
  if (!customer_photo) return;
  rootStores.customerPhotosStore.updateLikesStatus([customer_photo]);
  if (isCurrentCustomer(customer_photo.customer)) loadPostCounts();
  emit('postLiked', { author: customer_photo.customer });
}
