import type { QUERY_THE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import type { Known } from '@/common/products/ShownProduct';
import type { Answer, Maybe, Member } from '@/stores/records';

type FullPost = Member<
  Answer<typeof QUERY_THE_CUSTOMER_PHOTO, 'customer_photo_summary'>,
  'customer_photos'
>;

/** As much of a post as some list has asked for. */
export type ShownPost = Known<FullPost> & { id: number | null; created_at?: Maybe<string> };

export type Author = Member<ShownPost, 'customer'>;
export type PostPhoto = Member<ShownPost, 'photos'>;
export type PostSticker = Member<PostPhoto, 'stickers'>;
export type PostProduct = Member<ShownPost, 'products'>;
