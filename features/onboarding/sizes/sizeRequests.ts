import { totesChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { updateCustomerStyle } from '../kit/profileService';

/** Saves what may earn her a reward. */
export const saveForIncentive: typeof updateCustomerStyle = (fields, ...handlers) =>
  updateCustomerStyle({ ...fields, require_incentive: true }, ...handlers);

export function showIncentive(navigation: AppNavigation, uri: string) {
  navigation.replace('WebPage', { uri, hideShareButton: true });
  totesChanged();
}
