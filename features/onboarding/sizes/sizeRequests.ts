import { DeviceEventEmitter } from 'react-native';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { updateCustomerStyle } from '../kit/profileService';

/** Saves what may earn her a reward. */
export const saveForIncentive: typeof updateCustomerStyle = (fields, ...handlers) =>
  updateCustomerStyle({ ...fields, require_incentive: true }, ...handlers);

export function showIncentive(navigation: AppNavigation, uri: string) {
  navigation.replace('WebPage', { uri, hideShareButton: true });
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
}
