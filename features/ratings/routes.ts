/** This area's routes, each with the parameters that it takes. */
export interface RatingsRoutes {
  RateTote: object | undefined;
  RatingProductSubmit: object | undefined;
  RatingProductCheck: object | undefined;
  RateService: object | undefined;
  RateToteSwap: object | undefined;
  ToteRatingDetails: object | undefined;
  RatingResults: object | undefined;
  SatisfiedProduct: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends RatingsRoutes {}
}
