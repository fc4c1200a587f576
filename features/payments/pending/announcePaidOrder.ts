import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { updateBalance } from '../kit/accountQueries';

/** Refreshes, in the background, all that the payment may have changed. */
export function announcePaidOrder(paidId: Maybe<string>, amounts: string) {
  const { ordersStore, couponStore } = rootStores;
  ordersStore.orders = ordersStore.orders.filter(({ id }) => id !== paidId);
  QNetwork(SERVICE_TYPES.me.QUERY_ME_VALID_PROMOCODES, { type: 'All' }, ({ data }) => {
    if (data.me) couponStore.validPromoCodes = data.me.valid_promo_codes ?? [];
  });
  emit('pendingOrderPaid');
  totesChanged();
  updateBalance();
  AnalyticsTracker.onEvent({ id: 'pay_products', attributes: { amounts }, flush: true });
}
