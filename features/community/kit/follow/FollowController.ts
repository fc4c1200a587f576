import { SERVICE_TYPES } from '@/api';
import { mutate } from '@/common/requests/mutate';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';

export const checkIsFollow = (id: number) =>
  rootStores.customerFollowStore.currentCustomerFollowCustomerIds.includes(id);

function showAs(id: number, isFollowed: boolean) {
  if (isFollowed) rootStores.customerFollowStore.followCustomers([id]);
  else rootStores.customerFollowStore.unfollowCustomers([id]);
}

async function send(id: number, follows: boolean) {
  const documents = SERVICE_TYPES.customerFollow;
  const variables = { input: { follow_customer_id: String(id) } };
  return follows
    ? (await mutate(documents.MUTATE_ADD_CUSTOMER_FOLLOW, variables)).AddCustomerFollow
    : (await mutate(documents.MUTATE_DISABLE_CUSTOMER_FOLLOW, variables)).DisableCustomerFollow;
}

/**
 * A change shows at once. One request leaves at a time, and if she has changed her mind by its end,
 * the opposite one follows. Each operation tells whether it sent a request that was accepted.
 */
export class FollowController {
  private isSending = false;

  followCustomer(id: number) {
    return this.change(id, true);
  }

  cancelFollowCustomer(id: number) {
    return this.change(id, false);
  }

  toggleFollowCustomer(id: number) {
    return checkIsFollow(id) ? this.cancelFollowCustomer(id) : this.followCustomer(id);
  }

  private async change(id: number, follows: boolean): Promise<boolean> {
    const before = checkIsFollow(id);
    showAs(id, follows);
    if (this.isSending) return false;

    const isSameSession = watchSession();
    this.isSending = true;
    const answer = await send(id, follows).catch(() => null);
    this.isSending = false;
    if (!isSameSession()) return false;

    if (!answer || answer.errors?.length) {
      // The button going back is all that she is told.
      if (before !== follows) showAs(id, before);
      else if (follows && !answer) showAs(id, false);
      return false;
    }
    if (checkIsFollow(id) !== follows) this.change(id, !follows);
    return true;
  }
}
