import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import type { Sender } from '@/common/requests/Sender';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';

/** It begins once all is returned. */
const PAUSED = ['pending_hold', 'on_hold'];

/** Until the day that she has chosen. */
async function isPaused(toDate: string) {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_SUBSCRIPTION, {});
  if (!me) throw NETWORK_MESSAGE;
  const { status, hold_date } = me.subscription ?? {};
  const [held, chosen] = [hold_date, toDate].map((date) => formatDate(date, 'YYYY-MM-DD'));
  return PAUSED.includes(status ?? '') && held === chosen;
}

/** Applies for a pause of her membership. After a failed request she can send her choices again. */
export function applyForPause(
  sender: Sender,
  pause: { comment: string; to_date: string },
  onApplied: () => void,
) {
  const { appStore, currentCustomerStore } = rootStores;
  const subscriptionId = currentCustomerStore.subscription?.id;
  if (!subscriptionId) return appStore.showToast('加入会员后才能申请暂停', 'info');

  sender.mutate(
    SERVICE_TYPES.me.MUTATION_HOLD_SUBSCRIPTION,
    { input: { subscription_id: Number(subscriptionId), ...pause } },
    {
      isDone: () => isPaused(pause.to_date),
      onDone() {
        totesChanged();
        appStore.showToast('申请成功', 'success');
        if (sender.isOpen) onApplied();
      },
    },
  );
}
