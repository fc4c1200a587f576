/*
 * Maps each product route to a function that loads its screen module. The require runs only when
 * that function is called, so importing this map loads no screen. The Screens type ties the keys
 * to the route table.
 */
import type { Screens } from '@/common/navigation/route';
import type { productRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const productScreens: Screens<typeof productRoutes> = {
  // The same module as for MallProductDetails: two routes share one screen. The path stands twice
  // in each entry, once for the load and once for its type, and both must be changed together.
  Details: () =>
    require('./details/ProductDetailsContainer') as typeof import('./details/ProductDetailsContainer'),
  MallProductDetails: () =>
    require('./details/ProductDetailsContainer') as typeof import('./details/ProductDetailsContainer'),
  GiftProductDetail: () =>
    require('./gift/GiftProductDetailContainer') as typeof import('./gift/GiftProductDetailContainer'),
  ProductDetailsTutorial: () =>
    require('./size-chart/ProductDetailsTutorialContainer') as typeof import('./size-chart/ProductDetailsTutorialContainer'),
  SizeChart: () =>
    require('./size-chart/ProductSizeChartContainer') as typeof import('./size-chart/ProductSizeChartContainer'),
  ProductOutstock: () =>
    require('./outstock/ProductOutstock') as typeof import('./outstock/ProductOutstock'),
};
