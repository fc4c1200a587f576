import type { QUERY_CUSTOMER_PHOTOS_IN_TOTE, QUERY_STYLE_TAGS } from '@/api/groups/customerPhotos';
import type { Photo } from '@/common/photos/Photo';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Answer, Known, Maybe, Member } from '@/stores/records';
import type { Placed } from '../photos/stickers/stickerRules';

type FullTote = Answer<typeof QUERY_CUSTOMER_PHOTOS_IN_TOTE, 'tote'>;

export type TaggedProduct = KnownProduct & { charge_scope?: Maybe<string> };

/** A tote's item, as something to post about. */
export type PostedItem = Known<Omit<Member<FullTote, 'tote_products'>, 'product'>> & {
  product?: Maybe<TaggedProduct>;
};

export interface PostedTote {
  id: FullTote['id'];
  tote_products: readonly PostedItem[] | null;
}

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
