/*
 * Opens the full-screen photo viewer through the modal store, so callers need no place for it in
 * their own tree. Both exported functions end in `show`, which takes a photo group and a position
 * counted within that group.
 */
import { getPhotos, type ProductDetail, type Sticker } from '@/common/products/ProductDetail';
import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { FullScreen } from './FullScreen';
import type { PhotoGroup } from './photoRules';

type Product = Pick<KnownProduct, 'catalogue_photos'> &
  Partial<Pick<ProductDetail, 'product_detail_photos'>>;

function show(product: Product, group: PhotoGroup, position: number) {
  rootStores.modalStore.fadeShow(
    <FullScreen
      photos={getPhotos(product)}
      details={product.product_detail_photos ?? []}
      buttonIndex={group}
      initialScrollIndex={position}
    />,
  );
}

export const showCataloguePhoto = (product: Product, index: number) => show(product, 0, index);

/** Opens the viewer at the detail photo with this `id`, else at the first. */
export function showDetailPhoto(product: Product, { id }: Pick<Sticker, 'id'>) {
  const details = product.product_detail_photos ?? [];
  // -1 when no photo matches, which the next line raises to 0. Without any detail photos the
  // viewer opens at the first catalogue photo instead.
  const position = details.findIndex((photo) => photo.id === id);
  show(product, details.length > 0 ? 1 : 0, Math.max(0, position));
}
