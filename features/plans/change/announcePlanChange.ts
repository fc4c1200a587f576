import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { storeCustomer } from '@/common/loaders/storeCustomer';

/** She has another plan now. The change stands even when her record can't be asked. */
export function announcePlanChange() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data: { me } }) => me && storeCustomer(me));
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
}
