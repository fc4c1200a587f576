// A failed load leaves what the stores hold: the cart that she saw last.
import { SERVICE_TYPES } from '@/api';
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';

export const refreshToteCart = (onLoaded?: () => void) =>
  new Sender().query(
    SERVICE_TYPES.toteCart.QUERY_ME_TOTECART,
    {},
    {
      onAnswer({ me }) {
        if (!me) return;
        rootStores.toteCartStore.updateToteCart(me.tote_cart);
        onLoaded?.();
      },
    },
  );

export const getValidCouponList = () =>
  new Sender().query(
    SERVICE_TYPES.me.QUERY_ME_VALID_COUPON,
    {},
    {
      onAnswer({ me }) {
        if (me) rootStores.couponStore.validCoupons = me.valid_coupons ?? [];
      },
    },
  );
