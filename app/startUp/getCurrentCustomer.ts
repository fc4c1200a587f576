import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { storeCustomer } from '@/stores/customer/storeCustomer';

/** Refreshes the saved customer. A failure is not shown: offline she keeps her saved record. */
export function getCurrentCustomer() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data }) => {
    storeCustomer(data);
    getOrders();
    getSeason();
  });
}
