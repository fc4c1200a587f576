import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { storeCustomer } from './storeCustomer';

/** After something that changes much of her record. A failure isn't shown: the next reload helps. */
export function reloadCustomer(): void {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data }) => storeCustomer(data));
}
