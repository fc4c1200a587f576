/*
 * Leads to the plan screen with plan ids and a promo code: by navigation, or by an event with the
 * same params when that screen is the current route.
 */
import { rootStores } from '@/stores';
import type { PromoCode } from '@/stores/customer/CouponStore';
import { onClickJoinMember } from '../analytics/onClickJoinMember';
import { emit } from '../events/events';
import type { AppNavigation } from '../navigation/AppNavigation';

/** Offers her running plan again; without one, the plans for which the promo code holds. */
export function pushToJoinMember(navigation: AppNavigation, promoCode?: PromoCode): void {
  const { currentCustomerStore, modalStore } = rootStores;
  const { status, subscription_type: plan } = currentCustomerStore.subscription ?? {};
  // A cancelled plan or one with an occasion isn't kept. The ids then come from the code, and are
  // undefined without one.
  const keepsPlan = plan && status !== 'cancelled' && !plan.occasion;
  const params = {
    ids: keepsPlan ? [plan.id] : promoCode?.subscription_type_ids,
    nowCoupon: promoCode,
  };

  onClickJoinMember(navigation);
  if (modalStore.currentRoute === 'JoinMember') {
    emit('planOffered', params);
  } else {
    navigation.navigate('JoinMember', params);
  }
}
