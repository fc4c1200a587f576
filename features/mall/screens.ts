/*
 * Ties each mall route name to a function that requires the screen's module when it is called, so
 * naming a route here loads nothing by itself. The Screens type is built from the mall routes' own
 * type, and the cast on each require gives back the module's type, which a bare require would
 * lose. Both imports are type-only and leave no trace at run time.
 */
import type { Screens } from '@/common/navigation/route';
import type { mallRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const mallScreens: Screens<typeof mallRoutes> = {
  Mall: () => require('./tab/MallContainer') as typeof import('./tab/MallContainer'),
  MallShoppingCart: () =>
    require('./cart/MallShoppingCartContainer') as typeof import('./cart/MallShoppingCartContainer'),
  MallShoppingCartCheckOrder: () =>
    require('./checkout/MallShoppingCartCheckOrderContainer') as typeof import('./checkout/MallShoppingCartCheckOrderContainer'),
  MallPaymentSuccess: () =>
    require('./checkout/MallPaymentSuccessContainer') as typeof import('./checkout/MallPaymentSuccessContainer'),
  MallMyOrders: () =>
    require('./orders/MallMyOrdersContainer') as typeof import('./orders/MallMyOrdersContainer'),
  MallMyOrdersDetail: () =>
    require('./orders/MallMyOrdersDetailContainer') as typeof import('./orders/MallMyOrdersDetailContainer'),
  MallCollection: () =>
    require('./collection/MallCollectionContainer') as typeof import('./collection/MallCollectionContainer'),
};
