import { SERVICE_TYPES } from '@/api';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { ask } from '@/common/requests/ask';
import { everLessOften } from '@/common/requests/everLessOften';
import { Poll } from '@/common/requests/Poll';
import { storeCustomer } from '@/stores/customer/storeCustomer';

/** Refreshes the saved customer, as soon as the service can be reached. */
export function getCurrentCustomer() {
  new Poll().start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
    waitMs: everLessOften,
    onAnswer(data) {
      storeCustomer(data);
      getOrders();
      getSeason();
      return 'done';
    },
  });
}
