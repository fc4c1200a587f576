/*
 * Reads pages of the customers somebody follows and drops the follows that are not active. Her own
 * follows and another's go through different queries but the same filter. One path also writes its
 * page to the shared `customerFollowStore`.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { isCurrentCustomer } from '../../kit/isCurrentCustomer';

interface Paging {
  page?: number;
  per_page?: number;
}

/** A follow that was given up stays in the service's list. */
export const onlyActive = <Follow extends { state: Maybe<string> }>(
  follows: Maybe<readonly Follow[]>,
) => follows?.filter(({ state }) => state === 'active') ?? [];

export async function queryMyFollowCustomers(paging: Paging) {
  // The filter runs after paging, so a page may come out shorter than `per_page`, or even empty,
  // while later pages still hold follows.
  const { me } = await ask(SERVICE_TYPES.customerFollow.QUERY_CUSTOMER_FOLLOWS, paging);
  return onlyActive(me?.customer_follows);
}

export async function queryFollowCustomers({
  customerId: id,
  ...paging
}: Paging & { customerId?: string | number }) {
  // A missing id and her own id both lead to the query for the signed-in customer.
  if (!id || isCurrentCustomer({ id })) return queryMyFollowCustomers(paging);
  const { QUERY_OTHER_CUSTOMER_FOLLOWS } = SERVICE_TYPES.customerFollow;
  const { customer } = await ask(QUERY_OTHER_CUSTOMER_FOLLOWS, { ...paging, id: String(id) });
  return onlyActive(customer?.customer_follows);
}

/** Also stores the page; the first empties the store at once. Null after a failure. */
export async function getMyFollowCustomers({ page = 1, per_page }: Paging) {
  const { customerFollowStore } = rootStores;
  // Taken before the request, so that a page arriving after the session has changed is still
  // returned but not written to the store.
  const isSameSession = watchSession();
  if (page === 1) customerFollowStore.resetFollowData();
  const follows = await queryMyFollowCustomers({ page, per_page }).catch(() => null);
  if (isSameSession()) customerFollowStore.updateFollowData(follows);
  return follows;
}
