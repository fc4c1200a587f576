import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { updateBalance } from '../kit/accountQueries';
import { PENDING_EVENTS } from './PENDING_EVENTS';

/** Refreshes, in the background, all that the payment may have changed. */
export function announcePaidOrder(paidId: Maybe<string>, amounts: string) {
  const { ordersStore, couponStore } = rootStores;
  ordersStore.orders = ordersStore.orders.filter(({ id }) => id !== paidId);
  QNetwork(SERVICE_TYPES.me.QUERY_ME_VALID_PROMOCODES, { type: 'All' }, ({ data }) => {
    if (data.me) couponStore.validPromoCodes = data.me.valid_promo_codes ?? [];
  });
  DeviceEventEmitter.emit(PENDING_EVENTS.orderPaySuccess);
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
  updateBalance();
  AnalyticsTracker.onEvent({ id: 'pay_products', attributes: { amounts }, flush: true });
}
