import { SERVICE_TYPES } from '@/api';
import { whenQuiet } from '@/api/whenQuiet';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { endGuide } from '@/common/signIn/endGuide';
import { storeCustomer } from '@/stores/customer/storeCustomer';

/** Refreshes the saved customer, as soon as the service can be reached. */
export function getCurrentCustomer() {
  new Poll().start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
    onAnswer(data) {
      storeCustomer(data);
      // The app may have closed between her sign-in and this answer.
      if (data.me) endGuide();
      whenQuiet('in the lists', getSeason);
      whenQuiet('on other screens', getOrders);
      return 'done';
    },
  });
}
