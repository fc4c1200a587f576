/*
 * Derives the shapes of a post, its photos, stickers and products from the answer type of one
 * query, so a changed query shows up here at compile time. The nested products are swapped for the
 * app's own product type.
 */
import type { QUERY_THE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Answer, Known, Maybe, Member } from '@/stores/records';

type FullPost = Member<
  Answer<typeof QUERY_THE_CUSTOMER_PHOTO, 'customer_photo_summary'>,
  'customer_photos'
>;
type FullPhoto = Member<FullPost, 'photos'>;

interface Worn {
  product?: Maybe<KnownProduct>;
}

type PostSticker = Known<Omit<Member<FullPhoto, 'stickers'>, 'product'>> & Worn;
export type PostProduct = Known<Omit<Member<FullPost, 'products'>, 'product'>> & Worn;
export type PostPhoto = Known<Omit<FullPhoto, 'stickers'>> & {
  stickers?: Maybe<readonly PostSticker[]>;
};

/** As much of a post as some list has asked for. */
export type ShownPost = Known<Omit<FullPost, 'id' | 'photos' | 'products'>> & {
  /**
   * Can be null, so code that builds keys or requests from it has to cope with that.
   */
  id: number | null;
  created_at?: Maybe<string>;
  photos?: Maybe<readonly PostPhoto[]>;
  products?: Maybe<readonly PostProduct[]>;
};

export type Author = Member<ShownPost, 'customer'>;
