/** This area's routes, each with the parameters that it takes. */
export interface PaymentsRoutes {
  Contract: object | undefined;
  CreditAccount: object | undefined;
  DisableContract: object | undefined;
  OpenQuestions: object | undefined;
  PaymentPending: object | undefined;
  ToteBuyClothes: object | undefined;
  UsePromoCode: object | undefined;
  ToteBuyClothesDetails: object | undefined;
  PaymentPendingDetail: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends PaymentsRoutes {}
}
