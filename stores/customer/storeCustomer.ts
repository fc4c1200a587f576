import type { ResultOf } from 'gql.tada';
import { runInAction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import type { QUERY_ME } from '@/api/groups/me';
import { rootStores } from '../index';
import { isAwaited } from '../persist';
import { ignoreEarlierWrites } from '../storeAnswer';
import { forgetCustomer } from './forgetCustomer';
import { session } from './session';
import { updateCustomer } from './updateCustomer';

/**
 * Spreads an answer of `QUERY_ME` over the stores. Who listens to her sign-in is told afterwards,
 * and finds all of it. `keepsPersona` leaves the persona that she chose as a visitor in place.
 */
export function storeCustomer(answer: ResultOf<typeof QUERY_ME>, keepsPersona = false): void {
  const { me, mall_cart } = answer;
  if (!me) return;
  const { closetStore, couponStore, currentCustomerStore, mallStore, popupsStore } = rootStores;
  const { citiesStore, productsClothingStore, salesmanStore, toteCartStore } = rootStores;
  const { id, leftAddresses } = currentCustomerStore;
  const isNew = keepsPersona && !id;
  // Until her record is read, whoever signs in may be another than she whose things are on the device.
  const isUnknown = session.state === 'signingIn' && isAwaited(currentCustomerStore, 'id');

  runInAction(() => {
    if (id !== me.id) {
      if (id || isUnknown) forgetCustomer({ isReplaced: true, isIdle: !id, keepsPersona: isNew });
      if (leftAddresses?.id === me.id) {
        const { localShippingAddresses, shippingAddress } = leftAddresses;
        Object.assign(currentCustomerStore, { localShippingAddresses, shippingAddress });
        if (!id) currentCustomerStore.leftAddresses = null;
      }
      ignoreEarlierWrites();
      popupsStore.resetPopup();
      if (me.subscription) productsClothingStore.cleanFilterSize();
    }
    updateCustomer(me, isNew);
    if (me.id) session.confirm(me.id);
    citiesStore.updateCityAndForecast(me);
    if (closetStore.updateClosetIds(me)) reloadCustomer();
    couponStore.updateValidCoupons(me);
    toteCartStore.updateToteCart(me.tote_cart);
    salesmanStore.updateSalesman(answer);
    mallStore.updateAllItems(mall_cart, me);
  });
}

/** A failure isn't shown: the next reload helps. */
function reloadCustomer(): void {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data }) => storeCustomer(data));
}
