import { rootStores } from '@/stores';
import { TRIAL_PROMO_CODES } from '../TRIAL_PROMO_CODES';

/** Whether she may refer friends: a subscriber, and not on a free trial. */
export function hasPermission(): boolean {
  const { id, isSubscriber, subscription } = rootStores.currentCustomerStore;
  return !!id && isSubscriber && !TRIAL_PROMO_CODES.includes(subscription?.promo_code ?? '');
}
