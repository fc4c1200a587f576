import type { CardProduct } from '../product/CardProduct';
import type { Maybe, Member, ProductHybrid } from '../records';

/** The list tells its items apart by their `__typename`. */
export type HybridItem =
  CardProduct | Member<ProductHybrid, 'browse_collections' | 'looks' | 'customer_photos'>;

/**
 * Puts a page's first customer photo, its first look and its collections among the items. Their
 * positions count in the whole list, as it stands after the insertions before.
 */
export function placeExternalItems(
  items: readonly HybridItem[],
  { customer_photos, looks, browse_collections, indexes }: ProductHybrid,
): HybridItem[] {
  const list = [...items];
  const place = (item: Maybe<HybridItem>, position: Maybe<number>, mayAppend = false) => {
    if (!item || typeof position !== 'number') return;
    if (position < list.length || (mayAppend && position === list.length)) {
      list.splice(position, 0, item);
    }
  };

  place(customer_photos?.[0], indexes?.customer_photo_indexes?.[0]);
  place(looks?.[0], indexes?.look_indexes?.[0]);
  const collections = browse_collections ?? [];
  for (const [number, collection] of collections.entries()) {
    place(collection, indexes?.browse_collection_indexes?.[number], collections.length > 1);
  }
  return list;
}
