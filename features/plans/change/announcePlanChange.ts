import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { storeCustomer } from '@/common/loaders/storeCustomer';

/** Tells the app that she has another plan now. Her new record follows if it can be had. */
export function announcePlanChange() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data: { me } }) => me && storeCustomer(me));
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
}
