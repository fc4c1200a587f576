/*
 * Asks for the current customer's own totals and writes them into her store, without returning
 * anything to wait for.
 */
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';

/** Refreshes her counts of posts, likes and followers in the background; a failure keeps them. */
export function updateCustomerPhotoCenterData(): void {
  const isSameSession = watchSession();

  QNetwork(SERVICE_TYPES.customerPhotos.QUERY_MY_CUSTOMER_CENTER, {}, ({ data: { me } }) => {
    // Without this check, an answer that arrives after a change of session would put one
    // customer's totals into another's store.
    if (!me || !isSameSession()) return;
    const { currentCustomerStore } = rootStores;
    const { customer_photo, customer_follow_stats: follows } = me;
    currentCustomerStore.customer_photo = customer_photo;
    // The post totals above are stored even where the follow totals are missing.
    if (!follows) return;
    currentCustomerStore.updateCustomerCountData(
      follows.followers_count,
      customer_photo?.liked_count ?? null,
      follows.following_count,
    );
  });
}
