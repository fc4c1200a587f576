import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';

/** A failed load leaves those that she saw last. */
export const getValidCouponList = () =>
  queryInBackground(SERVICE_TYPES.me.QUERY_ME_VALID_COUPON, {}, ({ me }) => {
    if (me) storeAnswer(rootStores.couponStore, me, { validCoupons: me.valid_coupons ?? [] });
  });
