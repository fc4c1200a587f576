import { fromBottom, noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { Maybe } from '@/stores/records';
import type { ToteProduct } from './current/fromPrices';
import type { BookedReturnParams } from './returns/booked/bookedReturn';

/** A tote's way out (`toteId`), a mall order (`orderId`), or a tote's return. */
export interface ExpressParams {
  tracking_code?: Maybe<string>;
  toteId?: Maybe<number>;
  orderId?: Maybe<string>;
  isReturnExpressInformation?: boolean;
  returnShippingSummary?: Maybe<{ shipping_code?: Maybe<string>; placeholder?: Maybe<string> }>;
}

/** One of a tote's up to three. */
const bookedReturn = (params: Partial<BookedReturnParams>) => [
  params.toteId,
  params.scheduledReturnType,
];

/** This area's routes. */
export const totesRoutes = {
  Totes: route<
    | { action?: { scheduleReturn?: { tote_id?: unknown } }; isFromNotification?: boolean }
    | undefined
  >({ heldBy: 'root' }),
  CancelFreeService: route<{ type?: Maybe<string> } | undefined>({ needsCustomer: true }),
  ExpressInformation: route<ExpressParams | undefined>({
    shows: ({ toteId, orderId, isReturnExpressInformation }) => [
      toteId,
      orderId,
      isReturnExpressInformation,
    ],
    needsCustomer: true,
  }),
  FreeServiceActive: route({ needsCustomer: true }),
  FreeServiceHelp: route<{ type?: Maybe<string> } | undefined>(),
  HiveBox: route(),
  OpenFreeService: route(),
  OpenFreeServiceSuccessful: route<{ openFreeService?: boolean } | undefined>({ isOutcome: true }),
  TotePast: route({ needsCustomer: true }),
  ToteUnRated: route({ needsCustomer: true }),
  ToteReturn: route<{ toteId: Maybe<number>; isOnlyReturnToteFreeProduct?: boolean }>({
    shows: ({ toteId, isOnlyReturnToteFreeProduct }) => [toteId, isOnlyReturnToteFreeProduct],
    needsCustomer: true,
    options: noSwipe,
  }),
  TrackingNumberInput: route<BookedReturnParams & { isScheduledAutoPickup?: boolean }>({
    shows: bookedReturn,
    needsCustomer: true,
  }),
  ToteReturnDetail: route<BookedReturnParams>({ shows: bookedReturn, needsCustomer: true }),
  RefundingFreeService: route({ isOutcome: true, needsCustomer: true }),
  ToteReturnModifySchedule: route<BookedReturnParams>({ shows: bookedReturn, needsCustomer: true }),
  ToteReturnScheduledDone: route<{
    toteId: Maybe<number>;
    isRated?: boolean;
    return_warn?: Maybe<string>;
  }>({ isOutcome: true, options: noSwipe }),
  ToteAdditional: route({ needsCustomer: true }),
  FreePurchaseProduct: route<{ toteId: Maybe<number>; toteProduct: ToteProduct }>({
    shows: ({ toteProduct }) => toteProduct?.id,
    options: fromBottom,
  }),
  PurchasedList: route({ needsCustomer: true }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof totesRoutes> {}
}
