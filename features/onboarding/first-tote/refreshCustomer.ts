import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { storeCustomer } from '@/common/loaders/storeCustomer';

/** Reloads her record, of which her first tote changes much. Failures wait for the next refresh. */
export function refreshCustomer() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data }) => data.me && storeCustomer(data.me));
}
