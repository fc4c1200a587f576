import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Refreshes the orders awaiting payment in the background; a failure keeps the last ones. */
export function getOrders() {
  QNetwork(SERVICE_TYPES.orders.QUERY_ORDERS, { needs_payment: true }, ({ data }) => {
    rootStores.ordersStore.orders = [...(data.orders ?? [])];
  });
}
