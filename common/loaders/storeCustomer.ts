import type { ResultOf } from 'gql.tada';
import type { QUERY_ME } from '@/api/groups/me';
import { rootStores } from '@/stores';

/** Hands an answer of `QUERY_ME` to the customer, coupon and tote-cart stores. */
export function storeCustomer(me: NonNullable<ResultOf<typeof QUERY_ME>['me']>): void {
  const { currentCustomerStore, couponStore, toteCartStore } = rootStores;
  currentCustomerStore.updateCurrentCustomer(me);
  couponStore.updateValidCoupons(me);
  toteCartStore.updateToteCart(me.tote_cart);
}
