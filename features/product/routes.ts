import { type ParamsOf, route } from '@/common/navigation/route';
import type { ProductDetail } from '@/common/products/ProductDetail';
import type { Column } from '@/common/viewability/Column';
import type { Size } from '@/features/tote-cart/kit/CartProduct';
import type { GiftProduct } from '@/stores/orders/MallStore';
import type { CardProduct, KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import type { Incentives } from './kit/mall/giftRules';

export interface ProductParams {
  /** It shows until the rest of the product has arrived. */
  item: KnownProduct;
  /** The list that she comes from. */
  column?: Column;
  /** She may swap here, whether she is a subscriber or not. */
  inSwap?: boolean;
  /** The feed plays over the photos. */
  hasFeedAnimation?: boolean;
  /** The member bar shows for anybody. */
  inJoinMemberList?: boolean;
}

export interface OutstockParams extends ProductParams {
  /** The page asks only for its sizes. */
  item: KnownProduct & Pick<CardProduct, 'title' | 'brand' | 'catalogue_photos'>;
}

interface GiftParams {
  /** The colour to show. */
  item: GiftProduct;
  incentives: Maybe<Incentives>;
  /** Her order meets the plan's condition. */
  join_state: Maybe<boolean>;
  /** Of the gift plan. */
  id: Maybe<string | number>;
}

interface SizeChartParams {
  /** Of the product. */
  id: string;
  productSizes: Maybe<ProductDetail['product_sizes']>;
  category: KnownProduct['category'];
  realtimeRecommendedSize?: Maybe<Size>;
}

/** This area's routes. */
export const productRoutes = {
  Details: route<ProductParams>({ shows: ({ item, inSwap }) => [item?.id, inSwap] }),
  MallProductDetails: route<ProductParams>({ shows: ({ item }) => item?.id }),
  GiftProductDetail: route<GiftParams>({ shows: ({ id, item }) => [id, item?.id] }),
  ProductDetailsTutorial: route(),
  SizeChart: route<SizeChartParams>({ shows: ({ id }) => id }),
  ProductOutstock: route<OutstockParams>({ shows: ({ item }) => item?.id }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof productRoutes> {}
}
