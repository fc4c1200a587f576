/*
 * Asks her to confirm, then sends the mutation that ends her pause and brings the customer store
 * up to date. The sender is shared by the module, so the to-do button can show that it is busy.
 * The answer is handled before the closing step, which reads the refusal noted there.
 */
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { membershipChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { Sender } from '@/common/requests/Sender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';

/** Outlives the card, which goes when her pause has ended. */
export const reactivation = new Sender();

/** Ends her pause early, once she has confirmed it. */
export function reactivateSubscriptionWithAlert() {
  rootStores.modalStore.show(
    <CustomAlertView
      message="会员期将从今天开始恢复计算，确定要提前恢复会员吗"
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title: '确定', type: 'highLight', onClick: reactivateSubscription }]}
    />,
  );
}

function reactivateSubscription() {
  const { appStore, currentCustomerStore: customer } = rootStores;
  // Carries the outcome from onAnswer to onDone. It stays false if no answer was handled, and
  // onDone then takes the path of success.
  let isRefused = false;
  reactivation.mutate(
    SERVICE_TYPES.me.MUTATION_REACTIVATE_SUBSCRIPTION,
    {},
    {
      async isDone() {
        const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_SUBSCRIPTION, {});
        // Without a subscription nothing is known about the pause. Going on would compare
        // undefined with 'on_hold' and wrongly count as done.
        if (!me?.subscription) throw NETWORK_MESSAGE;
        return me.subscription.status !== 'on_hold';
      },
      onAnswer({ ReactivateSubscription: answer }) {
        const subscription = answer?.subscription;
        isRefused = !subscription;
        if (!subscription) return;
        customer.subscriptionDate = formatDate(subscription.billing_date, 'YYYY年MM月DD日');
        // Laid over the old record, so fields that the answer doesn't carry are kept.
        customer.subscription = { ...customer.subscription, ...subscription };
      },
      onDone() {
        if (isRefused) return appStore.showToastWithOpacity('恢复会员失败');
        // Read before membershipChanged, so that a later state can be told from this one. The
        // comparison is by identity: a new object counts even if its contents are the same.
        const seen = customer.subscriptionState;
        membershipChanged();
        reactivation.tellOnce(
          () => customer.subscriptionState !== seen,
          () => appStore.showToastWithOpacity('恢复会员成功'),
        );
      },
    },
  );
}
