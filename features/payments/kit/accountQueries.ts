/** Each of these rejects when its request fails, and then leaves the stores as they were. */

import { SERVICE_TYPES } from '@/api';
import { membershipChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

const asAnswer = <Data>(data: Data) => ({ data });

export const getFreeService = () => ask(SERVICE_TYPES.me.QUERY_FREESERVICE, {}).then(asAnswer);

export const getFreeServicePrice = () =>
  ask(SERVICE_TYPES.freeService.FREE_SERVICE_TYPE, {}).then(asAnswer);

export const getBalance = () => ask(SERVICE_TYPES.me.QUERY_ME_BALANCE, {}).then(asAnswer);

export const getCreditAccount = (page: number, per_page: number) =>
  ask(SERVICE_TYPES.me.QUERY_ME_CREDIT_ACCOUNT, { page, per_page }).then(asAnswer);

/** A caller that doesn't wait needs no `catch`; one that waits still hears of the failure. */
function mayGoUnheard(update: Promise<void>) {
  update.catch(() => {});
  return update;
}

/** Refreshes her free selection and the tote cart, whose slots depend on it. */
export const updateFreeService = () =>
  mayGoUnheard(
    getFreeService().then(({ data: { me } }) => {
      if (!me) throw new Error('Nobody is signed in.');
      rootStores.currentCustomerStore.updateFreeService(me.free_service);
      rootStores.toteCartStore.updateToteCart(me.tote_cart);
      membershipChanged();
    }),
  );

/** Without a balance it asks the service. */
export function updateBalance(balance?: Maybe<number>) {
  const { currentCustomerStore } = rootStores;
  const { id } = currentCustomerStore;
  const store = async () => {
    const latest = balance ?? (await getBalance()).data.me?.credit_account?.balance;
    // She may have signed out meanwhile.
    if (typeof latest === 'number' && currentCustomerStore.id === id) {
      currentCustomerStore.updateBalance(latest);
    }
  };
  return mayGoUnheard(store());
}
