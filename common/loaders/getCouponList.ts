import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';
import { watchSession } from '../requests/watchSession';

/** Reloads her whole wallet. After a failure the lists stay as they are. */
export function getCouponList(): void {
  const isSameSession = watchSession();
  QNetwork(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' }, ({ data }) => {
    if (isSameSession()) rootStores.couponStore.updateCoupon(data.me);
  });
}
