import type { Screens } from '@/common/navigation/route';
import type { mallRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const mallScreens: Screens<typeof mallRoutes> = {
  Mall: () => require('./tab/MallContainer'),
  MallShoppingCart: () => require('./cart/MallShoppingCartContainer'),
  MallShoppingCartCheckOrder: () => require('./checkout/MallShoppingCartCheckOrderContainer'),
  MallPaymentSuccess: () => require('./checkout/MallPaymentSuccessContainer'),
  MallMyOrders: () => require('./orders/MallMyOrdersContainer'),
  MallMyOrdersDetail: () => require('./orders/MallMyOrdersDetailContainer'),
  MallCollection: () => require('./collection/MallCollectionContainer'),
};
