import type { Maybe } from '@/stores/records';
import type { BookedReturnParams } from './returns/booked/bookedReturn';
import type { GivenTote, ReturnedTote, ToteProduct } from './returns/ReturnedTote';

/** A tote's way out (`toteId`), a mall order (`orderId`), or a tote's return. */
export interface ExpressParams {
  tracking_code?: Maybe<string>;
  toteId?: Maybe<number>;
  orderId?: Maybe<string>;
  isReturnExpressInformation?: boolean;
  returnShippingSummary?: Maybe<{ shipping_code?: Maybe<string>; placeholder?: Maybe<string> }>;
}

/** This area's routes, each with the parameters that it takes. */
interface TotesRoutes {
  Totes:
    | { action?: { scheduleReturn?: { tote_id?: unknown } }; isFromNotification?: boolean }
    | undefined;
  CancelFreeService: { type?: Maybe<string> } | undefined;
  ExpressInformation: ExpressParams | undefined;
  FreeServiceActive: undefined;
  FreeServiceHelp: { type?: Maybe<string> } | undefined;
  HiveBox: undefined;
  OpenFreeService: undefined;
  OpenFreeServiceSuccessful: { openFreeService?: boolean } | undefined;
  TotePast: undefined;
  ToteUnRated: undefined;
  ToteReturn: { tote: GivenTote; isOnlyReturnToteFreeProduct?: boolean };
  TrackingNumberInput: BookedReturnParams & { isScheduledAutoPickup?: boolean };
  ToteReturnDetail: BookedReturnParams;
  RefundingFreeService: undefined;
  ToteReturnModifySchedule: BookedReturnParams;
  ToteReturnScheduledDone: { tote: ReturnedTote; return_warn?: Maybe<string> };
  ToteAdditional: undefined;
  FreePurchaseProduct: { toteId: Maybe<number>; toteProduct: ToteProduct };
  PurchasedList: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends TotesRoutes {}
}
