import { SERVICE_TYPES } from '@/api';
import { whenQuiet } from '@/api/whenQuiet';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { endGuide } from '@/common/signIn/endGuide';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';

/** Half a minute. A secure store that fails for longer is broken, and she signs in again. */
const PATIENT_ANSWERS = 8;

/** Refreshes the saved customer, as soon as the service can be reached. */
export function getCurrentCustomer() {
  const { currentCustomerStore: customer } = rootStores;
  const dropCopy = () => {
    customer.cookie = null;
  };
  let strangerAnswers = 0;
  new Poll().start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
    onAnswer(data) {
      // The jar has lost her cookie, and its copy can't be read: each question tries that anew.
      if (!data.me && customer.id && strangerAnswers < PATIENT_ANSWERS) {
        strangerAnswers += 1;
        if (strangerAnswers === PATIENT_ANSWERS) customer.setCookie().catch(dropCopy);
        return 'again';
      }
      storeCustomer(data);
      // The app may have closed between her sign-in and this answer.
      if (data.me) endGuide();
      whenQuiet('in the lists', getSeason);
      whenQuiet('on other screens', getOrders);
      return 'done';
    },
  });
}
