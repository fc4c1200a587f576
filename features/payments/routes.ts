import type { PendingOrder } from '@/stores/orders/OrdersStore';
import type { Maybe } from '@/stores/records';
import type { KeptItem } from './buy-clothes/KeptItem';
import type { Voucher } from './kit/coupons/Voucher';

/** This area's routes, each with the parameters that it takes. */
export interface PaymentsRoutes {
  /** Only the page-view record reads `isContracted`. */
  Contract: { openFreeService?: boolean; isContracted?: boolean } | undefined;
  CreditAccount: undefined;
  /** `cancelContract` hears of the answer, with the service's refusal if there is one. */
  DisableContract: { cancelContract(errors?: readonly string[]): void };
  OpenQuestions: { openFreeService?: boolean } | undefined;
  PaymentPending: undefined;
  ToteBuyClothes: {
    toteProduct: KeptItem;
    toteId?: Maybe<number>;
    orders?: unknown;
    nonReturnedlist?: unknown;
  };
  UsePromoCode: {
    validPromoCodes: Maybe<readonly Voucher[]>;
    invalidPromoCodes: Maybe<readonly Voucher[]>;
    nowPromoCode?: Maybe<Voucher>;
    hideDiffAmount?: boolean;
    /** Without a code when she wants none. */
    onSelect(code?: Voucher): void;
  };
  ToteBuyClothesDetails: {
    order: Maybe<{ id: Maybe<string> }>;
    toteProduct?: unknown;
    toteId?: Maybe<number>;
  };
  PaymentPendingDetail: { order: PendingOrder };
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends PaymentsRoutes {}
}
