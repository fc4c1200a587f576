/*
 * Reads the membership, the locked tote count and the current route from the stores at each call.
 * The result is a snapshot, which has to be registered again after one of them changes.
 */
import { rootStores } from '@/stores';
import { TRIAL_PROMO_CODES } from '../TRIAL_PROMO_CODES';

function getMemberStatusName() {
  const { id, subscription, isSubscriber, isValidSubscriber } = rootStores.currentCustomerStore;
  // A trial code counts only while the membership is valid; a lapsed trial is 过期会员 like any other.
  if (isValidSubscriber) {
    const isTrial = TRIAL_PROMO_CODES.includes(subscription?.promo_code ?? '');
    return isTrial ? '试用会员' : subscription?.subscription_type?.display_name_v2;
  }
  if (isSubscriber) return '过期会员';
  return id ? '非会员' : '未登入';
}

/** What the analytics SDK adds to every event. */
export function getSuperProperties() {
  const { subscription, lockedToteCount } = rootStores.currentCustomerStore;
  const { currentRoute } = rootStores.modalStore;
  return {
    current_subtype_value: subscription?.subscription_type?.id ?? 'null',
    // Left out, it would keep its last value.
    current_subtype_name: getMemberStatusName() ?? '',
    locked_tote_count: lockedToteCount ?? 0,
    ...(currentRoute && { screen_name: currentRoute }),
  };
}
