import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { storeCustomer } from '@/common/loaders/storeCustomer';

/** Her first tote changes much of her record. Without an answer the next refresh brings it. */
export function refreshCustomer() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data }) => data.me && storeCustomer(data.me));
}
