import type { QUERY_CUSTOMER_PHOTOS_IN_TOTE, QUERY_STYLE_TAGS } from '@/api/groups/customerPhotos';
import type { Photo } from '@/common/photos/Photo';
import type { Known } from '@/common/products/ShownProduct';
import type { Answer, Member } from '@/stores/records';
import type { Placed } from '../photos/stickers/stickerRules';

export type PostedTote = Answer<typeof QUERY_CUSTOMER_PHOTOS_IN_TOTE, 'tote'>;

/** A tote's item, as something to post about. */
export type PostedItem = Known<Member<PostedTote, 'tote_products'>>;

export type TaggedProduct = Member<PostedItem, 'product'>;

export type StyleTag = Member<
  Answer<typeof QUERY_STYLE_TAGS, 'customer_photo_summary'>,
  'style_tags'
>;

export interface DraftSticker extends Placed {
  product: TaggedProduct;
}

/** A photo of a post that is being written. It has no `stickers` until she has tagged it. */
export interface DraftPhoto extends Photo {
  stickers?: readonly DraftSticker[];
}
