import { DeviceEventEmitter } from 'react-native';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { reloadCustomer } from '@/stores/customer/storeCustomer';

/** Tells the app that she has another plan now. Her new record follows if it can be had. */
export function announcePlanChange() {
  reloadCustomer();
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
}
