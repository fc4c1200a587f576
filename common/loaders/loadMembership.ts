/*
 * Fetches the customer's subscription record through `loadHers`, which skips visitors, and puts it
 * into the customer store in two steps.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Her plan, her balance, and what state her totes are in. */
export const loadMembership = () =>
  loadHers(
    'membership',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_SUBSCRIPTION, {})).me,
    (me) => {
      const { currentCustomerStore } = rootStores;
      currentCustomerStore.updateCurrentCustomerSubscription(me);
      // The answer's snake-case fields go in under the store's own names.
      storeAnswer(currentCustomerStore, me, {
        displayCartEntry: me.display_cart_entry,
        firstDeliveredTote: me.first_delivered_tote,
      });
    },
  );
