import type { ResultOf } from 'gql.tada';
import { runInAction } from 'mobx';
import type { QUERY_ME } from '@/api/groups/me';
import { rootStores } from '../index';
import { forgetCustomer } from './forgetCustomer';
import { updateCustomer } from './updateCustomer';

/**
 * Spreads an answer of `QUERY_ME` over the stores. Who listens to her sign-in is told afterwards,
 * and finds all of it. `keepsPersona` leaves the persona that she chose as a visitor in place.
 */
export function storeCustomer(
  { me, salesman, mall_cart }: ResultOf<typeof QUERY_ME>,
  keepsPersona = false,
): void {
  if (!me) return;
  const { closetStore, couponStore, currentCustomerStore, mallStore, popupsStore } = rootStores;
  const { productsClothingStore, salesmanStore, toteCartStore } = rootStores;
  const { id } = currentCustomerStore;

  runInAction(() => {
    if (id !== me.id) {
      if (id) forgetCustomer({ isReplaced: true });
      popupsStore.resetPopup();
      if (me.subscription) productsClothingStore.cleanFilterSize();
    }
    updateCustomer(me, keepsPersona && !id);
    closetStore.updateClosetIds(me.closet);
    couponStore.updateValidCoupons(me);
    toteCartStore.updateToteCart(me.tote_cart);
    salesmanStore.updateSalesman(salesman);
    mallStore.updateAllItems(mall_cart);
  });
}
