import type { CardProduct } from '@/stores/product/CardProduct';
import type { AppNavigation } from '../../navigation/AppNavigation';
import type { Column } from '../../viewability/Column';
import type { CollectionEntry, CustomerPhotoEntry } from './ListItem';

/**
 * One that is only out of stock gets a page with similar products instead of its own. The closet
 * may not know that of a wish from another screen.
 */
export const getProductRoute = (product: Pick<CardProduct, 'swappable' | 'disabled'>) =>
  product.swappable === false && !product.disabled ? 'ProductOutstock' : 'Details';

export function openProduct(navigation: AppNavigation, item: CardProduct, column: Column) {
  navigation.push(getProductRoute(item), { item, column, hasFeedAnimation: true });
}

export function openCustomerPhoto(navigation: AppNavigation, photo: CustomerPhotoEntry) {
  navigation.push('CustomerPhotoDetails', { id: photo.id, data: photo });
}

/** A collection that stands among the products of a feed. */
export function openCollection(
  navigation: AppNavigation,
  collection: Omit<CollectionEntry, 'product_hybrid_photo_url'>,
  column: Column,
) {
  if (collection.collection_type !== 'link') {
    navigation.navigate('Collection', { collection, column });
    return;
  }
  navigation.navigate('WebPage', {
    uri: collection.link,
    title: collection.title,
    actions: collection.website_render_actions,
    shareThumbImage: collection.banner_photo_url ?? collection.banner_photo_wide_banner_url,
  });
}
