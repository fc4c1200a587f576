// A failed load leaves what the stores hold: the cart that she saw last.
import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

export { refreshToteCart } from '../kit/refreshToteCart';

export const getValidCouponList = () =>
  queryInBackground(SERVICE_TYPES.me.QUERY_ME_VALID_COUPON, {}, ({ me }) => {
    if (me) rootStores.couponStore.validCoupons = me.valid_coupons ?? [];
  });
