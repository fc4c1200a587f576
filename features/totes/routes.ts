import type { Maybe } from '@/stores/records';

/** A tote's way out (`toteId`), a mall order (`orderId`), or a tote's return. */
export interface ExpressParams {
  tracking_code?: Maybe<string>;
  toteId?: Maybe<number>;
  orderId?: Maybe<string>;
  isReturnExpressInformation?: boolean;
  returnShippingSummary?: Maybe<{ shipping_code?: Maybe<string>; placeholder?: Maybe<string> }>;
}

/** This area's routes, each with the parameters that it takes. */
export interface TotesRoutes {
  Totes:
    | { action?: { scheduleReturn?: { tote_id?: unknown } }; isFromNotification?: boolean }
    | undefined;
  CancelFreeService: object | undefined;
  ExpressInformation: ExpressParams | undefined;
  FreeServiceActive: object | undefined;
  FreeServiceHelp: object | undefined;
  HiveBox: object | undefined;
  OpenFreeService: object | undefined;
  OpenFreeServiceSuccessful: object | undefined;
  TotePast: undefined;
  ToteUnRated: undefined;
  ToteReturn: object | undefined;
  TrackingNumberInput: object | undefined;
  ToteReturnDetail: object | undefined;
  RefundingFreeService: object | undefined;
  ToteReturnModifySchedule: object | undefined;
  ToteReturnScheduledDone: object | undefined;
  ToteAdditional: object | undefined;
  FreePurchaseProduct: object | undefined;
  PurchasedList: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends TotesRoutes {}
}
