import { type ParamsOf, route } from '@/common/navigation/route';
import type { ShownProduct } from '@/common/products/ShownProduct';
import type { Column } from '@/common/viewability/Column';
import type { Size } from '@/features/tote-cart/kit/CartProduct';
import type { Maybe } from '@/stores/records';
import type { Incentives } from './kit/mall/giftRules';

export interface ProductParams {
  /** What the opener knows of the product. It shows until the rest has arrived. */
  item: ShownProduct;
  /** The list that she comes from. */
  column?: Column;
  /** She may swap here, whether she is a subscriber or not. */
  inSwap?: boolean;
  /** The feed plays over the photos. */
  hasFeedAnimation?: boolean;
  /** The member bar shows for anybody. */
  inJoinMemberList?: boolean;
}

interface GiftParams {
  /** The colour to show. */
  item: ShownProduct;
  incentives: Maybe<Incentives>;
  /** Her order meets the plan's condition. */
  join_state: Maybe<boolean>;
  /** Of the gift plan. */
  id: Maybe<string | number>;
}

interface SizeChartParams {
  /** Of the product. */
  id: string;
  productSizes: ShownProduct['product_sizes'];
  category: ShownProduct['category'];
  realtimeRecommendedSize?: Maybe<Size>;
}

/** This area's routes. */
export const productRoutes = {
  Details: route<ProductParams>({ isOneOfMany: true }),
  MallProductDetails: route<ProductParams>({ isOneOfMany: true }),
  GiftProductDetail: route<GiftParams>(),
  ProductDetailsTutorial: route(),
  SizeChart: route<SizeChartParams>(),
  ProductOutstock: route<ProductParams>({ isOneOfMany: true }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof productRoutes> {}
}
