import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

/** A failed load leaves those that she saw last. */
export const getValidCouponList = () =>
  queryInBackground(SERVICE_TYPES.me.QUERY_ME_VALID_COUPON, {}, ({ me }) => {
    if (me) rootStores.couponStore.validCoupons = me.valid_coupons ?? [];
  });
