import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { ask } from '../requests/ask';
import { inOneRedraw } from '../requests/inOneRedraw';
import { loadHers } from './loadHers';

/** What the card at the top of a member's home tells: how her membership stands, and what to do next. */
export async function loadHomeCard(): Promise<void> {
  const { currentCustomerStore: customer } = rootStores;
  if (!customer.isSubscriber) return;
  await loadHers(
    'home card',
    async () => {
      const [next, state] = await Promise.all([
        ask(SERVICE_TYPES.me.QUERY_ME_TODO_ITEM, {}),
        ask(SERVICE_TYPES.me.QUERY_ME_STATE_TIPS, {}),
      ]);
      return next.me && state.me && { next: next.me, state: state.me };
    },
    ({ next, state }) =>
      // One without the other would contradict it.
      inOneRedraw(() => {
        storeAnswer(customer, next, { todoItem: next.subscription?.todo_item ?? null });
        storeAnswer(customer, state, { subscriptionState: state.subscription });
      }),
  );
}
