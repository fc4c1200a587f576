import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME } from '@/api/groups/me';
import { getOrders } from '@/common/loaders/getOrders';
import { getSeason } from '@/common/loaders/getSeason';
import { ask } from '@/common/requests/ask';
import { everLessOften } from '@/common/requests/everLessOften';
import { Poll } from '@/common/requests/Poll';
import { rootStores } from '@/stores';

/** Refreshes the saved customer, as soon as the service can be reached. */
export function getCurrentCustomer() {
  const store = ({ me, salesman, mall_cart }: ResultOf<typeof QUERY_ME>) => {
    if (!me) return rootStores.currentCustomerStore.signOut();

    getOrders();
    rootStores.currentCustomerStore.updateCurrentCustomer(me);
    rootStores.salesmanStore.updateSalesman(salesman);
    rootStores.mallStore.updateAllItems(mall_cart);
    rootStores.closetStore.updateClosetIds(me.closet);
    rootStores.toteCartStore.updateToteCart(me.tote_cart);
    rootStores.couponStore.updateValidCoupons(me);
    getSeason();
  };
  new Poll().start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
    waitMs: everLessOften,
    onAnswer(answer) {
      store(answer);
      return 'done';
    },
  });
}
