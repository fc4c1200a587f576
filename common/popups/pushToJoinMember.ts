import { DeviceEventEmitter } from 'react-native';
import { rootStores } from '@/stores';
import type { PromoCode } from '@/stores/customer/CouponStore';
import { APP_EVENTS } from '../APP_EVENTS';
import { onClickJoinMember } from '../analytics/onClickJoinMember';
import type { AppNavigation } from '../navigation/AppNavigation';

/** Offers her running plan again; without one, the plans for which the promo code holds. */
export function pushToJoinMember(navigation: AppNavigation, promoCode?: PromoCode): void {
  const { currentCustomerStore, modalStore } = rootStores;
  const { status, subscription_type: plan } = currentCustomerStore.subscription ?? {};
  const keepsPlan = plan && status !== 'cancelled' && !plan.occasion;
  const params = {
    ids: keepsPlan ? [plan.id] : promoCode?.subscription_type_ids,
    nowCoupon: promoCode,
  };

  onClickJoinMember(navigation);
  if (modalStore.currentRoute === 'JoinMember') {
    DeviceEventEmitter.emit(APP_EVENTS.onRefreshJoinMember, params);
  } else {
    navigation.navigate('JoinMember', params);
  }
}
