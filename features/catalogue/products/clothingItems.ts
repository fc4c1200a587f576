/** The kinds of item in the clothing feed. */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import {
  type CardProduct,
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

const COLUMNS: Record<string, Column> = {
  Product: Column.ClothingProduct,
  BrowseCollection: Column.ClothingCollection,
  Look: Column.ClothingLookBook,
  CustomerPhotoV2: Column.ClothingCustomerPhoto,
};

export const getClothingColumn = (item?: ListItem) =>
  COLUMNS[item?.__typename ?? ''] ?? Column.Clothing;

export function openClothingItem(navigation: AppNavigation, item: ListItem) {
  if (isCollection(item)) {
    openCollection(navigation, item, Column.ClothingCollection);
  } else if (isLook(item)) {
    navigation.navigate('ProductLooks', { id: item.id, look_entrance: 'Products' });
  } else if (isCustomerPhoto(item)) {
    openCustomerPhoto(navigation, item);
  } else {
    openProduct(navigation, item as CardProduct, Column.ClothingProduct);
  }
}
