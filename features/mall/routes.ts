import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { Column } from '@/common/viewability/Column';
import type { Maybe } from '@/stores/records';
import type { OrderLine } from './checkout/OrderLine';

export interface MallCollectionParams {
  /** Picks the kind of list: her worn garments, a brand, the sale, or else a collection. */
  column?: Column;
  /** Of a collection or of the sale. */
  id?: Maybe<string>;
  brand?: { id?: Maybe<string>; name?: Maybe<string> };
}

/** The ticked lines of her cart, one product that she buys at once, or an unpaid order. */
export interface CheckoutParams {
  isFromMallCart?: boolean;
  product?: OrderLine['product'];
  product_size?: OrderLine['product_size'];
  id?: Maybe<string>;
}

/** This area's routes. */
export const mallRoutes = {
  Mall: route({ heldBy: 'root' }),
  MallShoppingCart: route({ needsCustomer: true }),
  MallShoppingCartCheckOrder: route<CheckoutParams | undefined>({
    needsCustomer: true,
    options: noSwipe,
  }),
  MallPaymentSuccess: route<{ id: Maybe<string> } | undefined>({ isOutcome: true }),
  MallMyOrders: route({ needsCustomer: true }),
  MallMyOrdersDetail: route<{ id: Maybe<string> } | undefined>({
    shows: ({ id }) => id,
    needsCustomer: true,
  }),
  MallCollection: route<MallCollectionParams | undefined>({
    shows: ({ column, id, brand }) => [column, id, brand?.id],
  }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof mallRoutes> {}
}
