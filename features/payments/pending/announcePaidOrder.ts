/*
 * Takes a paid order out of the store, tells the rest of the app and reports the payment to
 * analytics.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { couponsChanged, totesChanged } from '@/common/events/facts';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { updateBalance } from '../kit/accountQueries';

/** Refreshes, in the background, all that the payment may have changed. */
export function announcePaidOrder(paidId: Maybe<string>, amounts: string) {
  const { ordersStore } = rootStores;
  // Done before the events, so their listeners find a store without the order.
  ordersStore.orders = ordersStore.orders.filter(({ id }) => id !== paidId);
  couponsChanged();
  emit('pendingOrderPaid');
  totesChanged();
  updateBalance();
  AnalyticsTracker.onEvent({ id: 'pay_products', attributes: { amounts }, flush: true });
}
