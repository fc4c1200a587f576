/*
 * Puts the coupon banner in the modal store, then signals that her coupons have changed.
 * `bindSalesCode` calls it only for a coupon with a picture.
 */
import { rootStores } from '@/stores';
import { couponsChanged } from '../events/facts';
import type { AppNavigation } from '../navigation/AppNavigation';
import { BindSuccessBanner, type ReceivedCoupon } from './BindSuccessBanner';

export function showBindSuccessAlert(receive_coupon: ReceivedCoupon, navigation: AppNavigation) {
  rootStores.modalStore.show(
    <BindSuccessBanner receive_coupon={receive_coupon} navigation={navigation} />,
  );
  couponsChanged();
}
