/*
 * Reads and flips whether the current customer follows another, handing tapHeart the wanted state,
 * the way to show it and the request to send.
 */
import { SERVICE_TYPES } from '@/api';
import { followsChanged } from '@/common/events/facts';
import { mutateOrFail } from '@/common/requests/mutate';
import { tapHeart } from '@/common/requests/tapHeart';
import { rootStores } from '@/stores';
import { hearts } from '@/stores/hearts';

export const checkIsFollow = (id: number) =>
  rootStores.customerFollowStore.currentCustomerFollowCustomerIds.includes(id);

export function toggleFollowCustomer(id: number): void {
  const { followCustomers, unfollowCustomers } = rootStores.customerFollowStore;
  const { MUTATE_ADD_CUSTOMER_FOLLOW, MUTATE_DISABLE_CUSTOMER_FOLLOW } =
    SERVICE_TYPES.customerFollow;
  const variables = { input: { follow_customer_id: String(id) } };
  // The wanted state is fixed at the tap, before anything is shown. For someone already followed
  // it is false, so send picks the disabling mutation even after the store has changed.
  const isOn = !checkIsFollow(id);
  tapHeart<object>(hearts.key('follow', id), {
    isOn,
    show: (isFollowed) => (isFollowed ? followCustomers : unfollowCustomers)([id]),
    send: () =>
      isOn
        ? mutateOrFail(MUTATE_ADD_CUSTOMER_FOLLOW, variables)
        : mutateOrFail(MUTATE_DISABLE_CUSTOMER_FOLLOW, variables),
    onTaken: followsChanged,
  });
}
