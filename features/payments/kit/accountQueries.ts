import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { membershipChanged } from '@/common/events/facts';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { loadUntilAnswered } from '@/common/requests/loadUntilAnswered';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';

/**
 * Refreshes her free selection and the tote cart, whose slots depend on it. Rejects when that fails,
 * for whoever can't go on without it.
 */
export async function updateFreeService(): Promise<void> {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_FREESERVICE, {});
  if (!me) throw NETWORK_MESSAGE;
  rootStores.currentCustomerStore.updateFreeService(me);
  rootStores.toteCartStore.updateToteCart(me.tote_cart);
  membershipChanged();
}

/** The same after she has opened, tried or ended it: until it has come. */
export const freeServiceChanged = () => loadUntilAnswered('free service', updateFreeService);

export const updateBalance = () =>
  loadHers(
    'balance',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_BALANCE, {})).me,
    (me) => {
      const balance = me.credit_account?.balance;
      if (typeof balance !== 'number') return;
      storeAnswer(rootStores.currentCustomerStore, me, { balance });
    },
  );
