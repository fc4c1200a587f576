/** This area's routes, each with the parameters that it takes. */
export interface HomeRoutes {
  Guide: object | undefined;
  Home: object | undefined;
  UpdateCurrentCity: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends HomeRoutes {}
}
