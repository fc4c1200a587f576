/** The kinds of item in the clothing feed. */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import {
  type BannerEntry,
  type HeaderPlace,
  isCollection,
  isCustomerPhoto,
  isLook,
  type ListItem,
} from '@/common/products/list/ListItem';
import {
  openCollection,
  openCustomerPhoto,
  openProduct,
} from '@/common/products/list/openListItem';
import { Column } from '@/common/viewability/Column';

/**
 * The Record type promises a Column for any string, but an unlisted name gives undefined at run
 * time, which is why the lookup below has a fallback.
 */
const COLUMNS: Record<string, Column> = {
  Product: Column.ClothingProduct,
  BrowseCollection: Column.ClothingCollection,
  Look: Column.ClothingLookBook,
  CustomerPhotoV2: Column.ClothingCustomerPhoto,
};

/**
 * A Look gives ClothingLookBook. A missing item, as for an index past the end of the list, gives
 * Clothing.
 */
export const getClothingColumn = (item?: ListItem) =>
  COLUMNS[item?.__typename ?? ''] ?? Column.Clothing;

/**
 * Banners and header places are excluded because openClothingItem would take them for products.
 */
type FeedItem = Exclude<ListItem, BannerEntry | HeaderPlace>;

/**
 * The last branch takes whatever the three tests refuse, so a new kind of item needs its own test
 * before it.
 */
export function openClothingItem(navigation: AppNavigation, item: FeedItem) {
  if (isCollection(item)) {
    openCollection(navigation, item, Column.ClothingCollection);
  } else if (isLook(item)) {
    navigation.navigate('ProductLooks', { id: item.id, look_entrance: 'Products' });
  } else if (isCustomerPhoto(item)) {
    openCustomerPhoto(navigation, item);
  } else {
    openProduct(navigation, item, Column.ClothingProduct);
  }
}
