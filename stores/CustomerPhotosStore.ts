import type {
  MUTATION_LIKE_CUSTOMER_PHOTO,
  QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME,
} from '../api/groups/customerPhotos';
import { defineStore } from './defineStore';
import type { Answer, Member } from './records';

export type HomeCustomerPhoto = Member<
  Answer<typeof QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME, 'customer_photo_summary'>,
  'customer_photos'
>;

type LikedPhoto = Member<
  Answer<typeof MUTATION_LIKE_CUSTOMER_PHOTO, 'LikeCustomerPhoto'>,
  'customer_photo'
>;

/** Lists don't ask who liked a photo. */
export type LikeStatus = Pick<LikedPhoto, 'liked' | 'likes_count'> &
  Partial<Pick<LikedPhoto, 'like_customers'>>;

/** Outfit photos, and their likes, so that a like shows on every screen with that photo. */
export class CustomerPhotosStore {
  homeCustomerPhotos: readonly HomeCustomerPhoto[] = [];
  /** By photo id. */
  likesStatus: Readonly<Record<string, LikeStatus>> = {};

  constructor() {
    defineStore<CustomerPhotosStore>(this, {
      byReference: ['homeCustomerPhotos', 'likesStatus'],
      saved: { homeCustomerPhotos: 'list' },
    });
  }
}
