import compact from 'lodash/compact';
import type { QUERY_PRODUCT_DETAIL } from '@/api/groups/products';
import type { Answer, Maybe, Member } from '@/stores/records';

/** A product in full, as its page asks for it. */
export type ProductDetail = Answer<typeof QUERY_PRODUCT_DETAIL, 'product'>;
export type ProductSize = Member<ProductDetail, 'product_sizes'>;

/** As much of a record as some document has asked for. */
export type Known<Value> = Value extends readonly (infer Item)[]
  ? readonly Known<Item>[]
  : Value extends object
    ? { [Name in keyof Value]?: Known<Value[Name]> | null }
    : Value;

export type CataloguePhoto = Known<Member<ProductDetail, 'catalogue_photos'>>;
export type DetailPhoto = Known<Member<ProductDetail, 'product_detail_photos'>>;
/** A point on a catalogue photo. Its `id` is that of the detail photo to which it leads. */
export type Sticker = Member<CataloguePhoto, 'product_detail_photos'>;
export type FeedItem = Known<Member<Member<ProductDetail, 'feed'>, 'items'>>;
export type Feed = { items?: Maybe<readonly Maybe<FeedItem>[]> };

/** What a list, a link or the full answer knows of a product. */
export interface ShownProduct
  extends Known<
    Omit<ProductDetail, 'id' | 'catalogue_photos' | 'catalogue_color_photos' | 'feed'>
  > {
  id: string | null;
  catalogue_photos?: Maybe<readonly Maybe<CataloguePhoto>[]>;
  feed?: Maybe<Feed>;
}

type WithPhotos = Pick<ShownProduct, 'catalogue_photos'>;

export const getPhotos = (product: WithPhotos) => compact(product.catalogue_photos);

/** The large picture of the first photo. */
export function getCoverUrl(product: WithPhotos) {
  const [photo] = getPhotos(product);
  return photo?.zoom_url || photo?.giant_url;
}

export const getThumbnailUrl = (product: Maybe<WithPhotos>) =>
  product?.catalogue_photos?.[0]?.medium_url;
