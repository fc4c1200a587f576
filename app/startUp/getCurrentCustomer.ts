import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { rootStores } from '@/stores';

/** Refreshes the saved customer. A failure is not shown: offline she keeps her saved record. */
export function getCurrentCustomer() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME, {}, ({ data: { me, salesman, mall_cart } }) => {
    if (!me) return rootStores.currentCustomerStore.signOut();

    getOrders();
    rootStores.currentCustomerStore.updateCurrentCustomer(me);
    rootStores.salesmanStore.updateSalesman(salesman);
    rootStores.mallStore.updateAllItems(mall_cart);
    rootStores.closetStore.updateClosetIds(me.closet);
    rootStores.toteCartStore.updateToteCart(me.tote_cart);
    rootStores.couponStore.updateValidCoupons(me);
    getSeason();
  });
}
