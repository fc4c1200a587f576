/** This area's routes, each with the parameters that it takes. */
export interface MallRoutes {
  Mall: object | undefined;
  MallShoppingCart: object | undefined;
  MallShoppingCartCheckOrder: object | undefined;
  MallPaymentSuccess: object | undefined;
  MallMyOrders: object | undefined;
  MallMyOrdersDetail: object | undefined;
  MallCollection: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends MallRoutes {}
}
