import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** The orders that await her payment. */
export const getOrders = () =>
  loadHers(
    'unpaid orders',
    async () => (await ask(SERVICE_TYPES.orders.QUERY_ORDERS, { needs_payment: true })).orders,
    (orders) => storeAnswer(rootStores.ordersStore, orders, { orders: [...orders] }),
  );
