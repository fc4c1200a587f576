import type { QUERY_PRODUCT_DETAIL } from '@/api/groups/products';
import type { CardPhoto } from '@/stores/product/CardProduct';
import type { Answer, Maybe, Member, Some } from '@/stores/records';

/** A product in full, as its page asks for it. */
export type ProductDetail = Answer<typeof QUERY_PRODUCT_DETAIL, 'product'>;
export type ProductSize = Member<ProductDetail, 'product_sizes'>;

type FullPhoto = Member<ProductDetail, 'catalogue_photos'>;

/** Few documents ask for all its sizes. */
export type CataloguePhoto = Some<FullPhoto>;
export type DetailPhoto = Member<ProductDetail, 'product_detail_photos'>;
/** A point on a catalogue photo. Its `id` is that of the detail photo to which it leads. */
export type Sticker = Member<FullPhoto, 'product_detail_photos'>;
export type Feed = Member<ProductDetail, 'feed'>;
export type FeedItem = Member<Feed, 'items'>;

type WithPhotos = { catalogue_photos?: Maybe<readonly CataloguePhoto[]> };

export const getPhotos = (product: WithPhotos) => product.catalogue_photos ?? [];

/** The large picture of the first photo. */
export function getCoverUrl(product: WithPhotos) {
  const [photo] = getPhotos(product);
  return photo?.zoom_url || photo?.giant_url;
}

export const getThumbnailUrl = (
  product: Maybe<{ catalogue_photos?: Maybe<readonly Pick<CardPhoto, 'medium_url'>[]> }>,
) => product?.catalogue_photos?.[0]?.medium_url;
