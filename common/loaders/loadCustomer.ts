import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { ask } from '../requests/ask';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';

/** Her whole record, and with it her cart and her valid coupons. A page may have signed her in. */
export const loadCustomer = () =>
  loadUntilAnswered('customer', async () => {
    const data = await ask(SERVICE_TYPES.me.QUERY_ME, {});
    if (!data.me && rootStores.currentCustomerStore.id) throw NETWORK_MESSAGE;
    storeCustomer(data);
  });
