import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import type { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';

/** Applies for a pause of her membership. After a failed request she can send her choices again. */
export function applyForPause(
  sender: Sender,
  pause: { comment: string; to_date: string },
  onApplied: () => void,
) {
  const { appStore, currentCustomerStore } = rootStores;
  const subscriptionId = currentCustomerStore.subscription?.id;
  if (!subscriptionId) return appStore.showToast('加入会员后才能申请暂停', 'info');

  const getSubscription = () =>
    sender.query(
      SERVICE_TYPES.me.QUERY_ME_SUBSCRIPTION,
      {},
      {
        onAnswer({ me }) {
          totesChanged();
          if (!me) return;
          currentCustomerStore.updateCurrentCustomerSubscription(me);
          appStore.showToast('申请成功', 'success');
          onApplied();
        },
      },
    );

  sender.mutate(
    SERVICE_TYPES.me.MUTATION_HOLD_SUBSCRIPTION,
    { input: { subscription_id: Number(subscriptionId), ...pause } },
    {
      onAnswer({ HoldSubscription: answer }) {
        const refusal = answer?.errors?.[0];
        if (refusal) appStore.showToastWithOpacity(refusal);
        else if (answer) getSubscription();
      },
    },
  );
}
