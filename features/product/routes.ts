/** This area's routes, each with the parameters that it takes. */
export interface ProductRoutes {
  Details: object | undefined;
  MallProductDetails: object | undefined;
  GiftProductDetail: object | undefined;
  ProductDetailsTutorial: object | undefined;
  SizeChart: object | undefined;
  ProductOutstock: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ProductRoutes {}
}
