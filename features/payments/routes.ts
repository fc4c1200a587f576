/*
 * Declares the payment screens' routes together with the parameters each one takes. The same
 * object feeds the type declaration at the end, so a route added here also becomes known to
 * `ScreenProps`, with no second list to keep.
 */
import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import type { Maybe } from '@/stores/records';
import type { KeptItem } from './buy-clothes/KeptItem';
import type { Voucher } from './kit/coupons/Voucher';

/** This area's routes. */
export const paymentsRoutes = {
  /** Only the page-view record reads `isContracted`. */
  Contract: route<{ openFreeService?: boolean; isContracted?: boolean } | undefined>({
    needsCustomer: true,
  }),
  CreditAccount: route({ needsCustomer: true }),
  /** `cancelContract` hears of the answer, with the service's refusal if there is one. */
  DisableContract: route<{ cancelContract(errors?: readonly string[]): void }>({
    needsCustomer: true,
  }),
  OpenQuestions: route<{ openFreeService?: boolean } | undefined>(),
  PaymentPending: route({ needsCustomer: true }),
  ToteBuyClothes: route<{
    toteProduct: KeptItem;
    toteId?: Maybe<number>;
    /**
     * Typed `unknown`, so a reader has to narrow it before use.
     */
    orders?: unknown;
    nonReturnedlist?: unknown;
  }>({ shows: ({ toteProduct }) => toteProduct?.id, needsCustomer: true, options: noSwipe }),
  UsePromoCode: route<{
    validPromoCodes: Maybe<readonly Voucher[]>;
    invalidPromoCodes: Maybe<readonly Voucher[]>;
    nowPromoCode?: Maybe<Voucher>;
    hideDiffAmount?: boolean;
    /** Without a code when she wants none. */
    onSelect(code?: Voucher): void;
  }>(),
  ToteBuyClothesDetails: route<{
    order: Maybe<{ id: Maybe<string> }>;
    toteProduct?: unknown;
    toteId?: Maybe<number>;
  }>({ shows: ({ order }) => order?.id, needsCustomer: true }),
  PaymentPendingDetail: route<{ order: PendingOrder }>({
    // The id stands for the order, though the whole order travels in the parameters and may be
    // older than the store's.
    shows: ({ order }) => order?.id,
    needsCustomer: true,
  }),
};

/**
 * Merges these parameters into the shared `RouteParams`, which is what lets
 * `ScreenProps<'UsePromoCode'>` type its `route.params`.
 */
declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof paymentsRoutes> {}
}
