/** This area's routes, each with the parameters that it takes. */
export interface TotesRoutes {
  Totes: object | undefined;
  CancelFreeService: object | undefined;
  ExpressInformation: object | undefined;
  FreeServiceActive: object | undefined;
  FreeServiceHelp: object | undefined;
  HiveBox: object | undefined;
  OpenFreeService: object | undefined;
  OpenFreeServiceSuccessful: object | undefined;
  TotePast: object | undefined;
  ToteUnRated: object | undefined;
  ToteReturn: object | undefined;
  TrackingNumberInput: object | undefined;
  ToteReturnDetail: object | undefined;
  RefundingFreeService: object | undefined;
  ToteReturnModifySchedule: object | undefined;
  ToteReturnScheduledDone: object | undefined;
  ToteAdditional: object | undefined;
  FreePurchaseProduct: object | undefined;
  PurchasedList: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends TotesRoutes {}
}
