/*
 * Chooses the component for one item of a mixed product list. The guards from `ListItem` test
 * `__typename` in turn, and what none of them claims is drawn as a product card. Place and size go
 * to all of them, while the feed items also get the callbacks for reports and taps.
 */
import type { CardProduct } from '@/stores/product/CardProduct';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { getCurrentItemKey } from '../../viewability/viewabilityTracker';
import { ProductCard } from '../card/ProductCard';
import { BannerItem } from '../feed/BannerItem';
import { CollectionItem } from '../feed/CollectionItem';
import { CustomerPhotoItem } from '../feed/CustomerPhotoItem';
import { CustomerPhotoWithProductItem } from '../feed/CustomerPhotoWithProductItem';
import { LookbookItem } from '../feed/LookbookItem';
import {
  type CardOptions,
  type CellSize,
  type GetListReportData,
  type HeaderPlace,
  isBanner,
  isCollection,
  isCustomerPhoto,
  isLook,
  type ListItem,
} from './ListItem';

/** What is the same for all the cells of a list. */
export interface SharedCellProps extends CardOptions {
  /**
   * `ListRow` compares these props shallowly, so a new size object or callback on each render
   * would redraw all rows.
   */
  style: CellSize;
  numColumns: number;
  isSubscriber: boolean;
  navigation?: AppNavigation;
  getReportData?: GetListReportData;
  didSelectedItem(item: ListItem, index: number): void;
  toteCartAddProduct?(product: CardProduct, index: number): void;
}

/**
 * A header's place has no `__typename` and would end up as a product card, so `ListRow` handles it
 * before it gets here.
 */
type Props = SharedCellProps & { item: Exclude<ListItem, HeaderPlace>; index: number };

/** Draws an item of a product list by its type. */
export function ListCell({ item, navigation, ...props }: Props) {
  const { index, style, numColumns, getReportData, didSelectedItem } = props;
  const place = { index, style, numColumns };
  const feed = { ...place, getReportData, didSelectedItem };

  if (isBanner(item)) return <BannerItem {...place} banner={item} navigation={navigation} />;
  if (isCollection(item)) return <CollectionItem {...feed} data={item} />;
  if (isLook(item)) return <LookbookItem {...feed} data={item} />;
  if (isCustomerPhoto(item)) {
    // Only a list of new arrivals shows the photo with its product.
    if (!props.isNewArrival) return <CustomerPhotoItem {...feed} data={item} />;
    return <CustomerPhotoWithProductItem {...feed} data={item} isSubscriber={props.isSubscriber} />;
  }
  // This must stay last, as products have no guard of their own. `props` still holds the card
  // options, but `navigation` was taken out above.
  return <ProductCard {...props} product={item} currentKey={getCurrentItemKey(item.id, index)} />;
}
