import type {
  MUTATION_LIKE_CUSTOMER_PHOTO,
  QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME,
} from '@/api/groups/customerPhotos';
import { defineStore } from '../defineStore';
import { rootStores } from '../index';
import type { Answer, Maybe, Member } from '../records';

type HomeCustomerPhoto = Member<
  Answer<typeof QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME, 'customer_photo_summary'>,
  'customer_photos'
>;

type LikedPhoto = Member<
  Answer<typeof MUTATION_LIKE_CUSTOMER_PHOTO, 'LikeCustomerPhoto'>,
  'customer_photo'
>;

/** Lists don't ask who liked a photo. */
type LikeStatus = Pick<LikedPhoto, 'liked' | 'likes_count'> &
  Partial<Pick<LikedPhoto, 'like_customers'>>;

type PhotoId = Maybe<string | number>;

/** Outfit photos, and their likes, so that a like shows on every screen with that photo. */
export class CustomerPhotosStore {
  homeCustomerPhotos: readonly HomeCustomerPhoto[] = [];
  /** By photo id. */
  likesStatus: Readonly<Record<string, LikeStatus>> = {};
  /**
   * What each customer has written of her posts, as their forms keep it. An earlier version kept one
   * alone, and what has no `customerId` yet is hers who is signed in.
   */
  unfinishedPost: object | readonly object[] | null = null;

  constructor() {
    defineStore<CustomerPhotosStore>(this, {
      // The posts until she signs out: see `leavePosts`.
      keeps: ['homeCustomerPhotos', 'unfinishedPost'],
      saved: { key: 'customerPhotos', fields: { unfinishedPost: 'whole' } },
    });
  }

  /** The latest last. */
  get unfinishedPosts(): readonly { customerId?: Maybe<string> }[] {
    return [this.unfinishedPost ?? []].flat();
  }

  updateLikesStatus(photos: Maybe<readonly (LikeStatus & { id: PhotoId })[]>): void {
    const likes = { ...this.likesStatus };
    for (const { id, liked, likes_count, like_customers } of photos ?? []) {
      const known = likes[String(id)];
      likes[String(id)] = {
        liked,
        likes_count,
        like_customers: like_customers ?? known?.like_customers,
      };
    }
    this.likesStatus = likes;
  }

  getLikeStatus(id: PhotoId): LikeStatus & { id?: PhotoId } {
    const status = this.likesStatus[String(id)];
    if (!status) return { id, liked: false, likes_count: 0 };
    return rootStores.currentCustomerStore.id ? status : { ...status, liked: false };
  }
}
