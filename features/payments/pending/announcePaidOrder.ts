import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import { subtractYuan } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import { updateBalance } from '../kit/accountQueries';
import { getItemsTotal } from './orderItems';

/** Refreshes, in the background, all that the payment may have changed. */
export function announcePaidOrder(order: PendingOrder) {
  const { ordersStore, couponStore } = rootStores;
  ordersStore.orders = ordersStore.orders.filter(({ id }) => id !== order.id);
  QNetwork(SERVICE_TYPES.me.QUERY_ME_VALID_PROMOCODES, { type: 'All' }, ({ data }) => {
    if (data.me) couponStore.validPromoCodes = data.me.valid_promo_codes ?? [];
  });
  emit('pendingOrderPaid');
  totesChanged();
  updateBalance();
  const amounts = String(subtractYuan(getItemsTotal(order), order.summary?.purchase_credit));
  AnalyticsTracker.onEvent({ id: 'pay_products', attributes: { amounts }, flush: true });
}
