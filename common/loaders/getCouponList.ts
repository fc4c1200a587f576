import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Reloads her whole wallet. After a failure the lists stay as they are. */
export function getCouponList(): void {
  QNetwork(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' }, ({ data }) => {
    rootStores.couponStore.updateCoupon(data.me);
  });
}
