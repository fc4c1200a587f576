import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Her whole wallet. */
export const getCouponList = (): void =>
  void loadHers(
    'wallet',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' })).me,
    rootStores.couponStore.updateCoupon,
  );
