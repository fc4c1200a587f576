/*
 * Reports what a customer does with a product: visiting it, finding it in or out of stock,
 * changing a recommended size and swapping it into a tote. Each report flattens the product with
 * one of the two describing functions and hands the event to the tracker. Fields may be null or
 * undefined here, because `toSinkProperties` drops those before the SDK gets them.
 */
import type { Maybe } from '@/stores/records';
import { AnalyticsTracker } from './AnalyticsTracker';

type Id = Maybe<string | number>;

interface Product {
  id: Id;
  title?: Maybe<string>;
  category?: Maybe<{ name?: Maybe<string> }>;
  brand?: Maybe<{ id?: Id }>;
}

const describe = ({ id, title, category }: Product) => ({
  id,
  title,
  first_category: category?.name,
});

const describeWithBrand = (product: Product) => ({
  ...describe(product),
  brand_id: product.brand?.id,
});

export const productReports = {
  /** `column` is the list that she came from. */
  reportVisitProduct(product: Product, column?: string) {
    AnalyticsTracker.onEvent({
      id: 'visit_product_details',
      label: '浏览商品详情',
      attributes: { route: column, ...describeWithBrand(product) },
    });
  },

  reportProductStockStatus(product: Product, size?: Maybe<{ swappable?: Maybe<boolean> }>) {
    // No size at all, or one whose `swappable` is null, counts as out of stock.
    const isInStock = Boolean(size?.swappable);
    AnalyticsTracker.onEvent({
      ...(isInStock ? { id: 'stock_in', label: '有货' } : { id: 'stock_out', label: '无货无码' }),
      attributes: { ...describe(product), in_stock: isInStock },
    });
  },

  reportExchangeSizeInSwap(
    product: Product,
    selectedSize: string,
    module: string,
    recommendedSize: Maybe<string>,
  ) {
    AnalyticsTracker.onEvent({
      id: 'exchange_size_in_swap',
      label: '换入衣箱时用户修改推荐尺码',
      attributes: {
        ...describeWithBrand(product),
        recommend_size: recommendedSize,
        selected_size: selectedSize,
        module,
      },
    });
  },

  /** `toteProduct` is the item that she gave up for it. */
  reportSwapTote(
    product: Product,
    toteProduct: Product,
    isInCloset: boolean,
    durationTime: number,
    toteId: Id,
    column?: string,
  ) {
    // `onEventDuration` writes the duration into these attributes and, unlike `onEvent`, doesn't
    // refresh the super properties first. The category and brand of the item given up fall back to
    // '' and so are sent even when unknown, whereas those of the new product are then left out.
    AnalyticsTracker.onEventDuration({
      id: 'swap_in_tote',
      label: '单件商品换入衣箱',
      durationTime,
      attributes: {
        in_closet: isInCloset,
        ...describeWithBrand(product),
        column_name: column,
        tote_product_id: toteProduct.id,
        tote_product_title: toteProduct.title,
        tote_product_first_category: toteProduct.category?.name ?? '',
        tote_product_brand_id: toteProduct.brand?.id ?? '',
        tote_id: toteId,
      },
    });
  },
};
