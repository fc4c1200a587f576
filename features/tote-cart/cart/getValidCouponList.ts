import { SERVICE_TYPES } from '@/api';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';

/** The coupons that the cart can use, without the rest of her wallet. */
export const getValidCouponList = () =>
  loadHers(
    'valid coupons',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_VALID_COUPON, {})).me,
    (me) => storeAnswer(rootStores.couponStore, me, { validCoupons: me.valid_coupons ?? [] }),
  );
