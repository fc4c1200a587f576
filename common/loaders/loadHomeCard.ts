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
  await Promise.all([
    loadHers(
      'next step',
      async () => (await ask(SERVICE_TYPES.me.QUERY_ME_TODO_ITEM, {})).me,
      (me) =>
        inOneRedraw(() =>
          storeAnswer(customer, me, { todoItem: me.subscription?.todo_item ?? null }),
        ),
    ),
    loadHers(
      'state of membership',
      async () => (await ask(SERVICE_TYPES.me.QUERY_ME_STATE_TIPS, {})).me,
      (me) => inOneRedraw(() => storeAnswer(customer, me, { subscriptionState: me.subscription })),
    ),
  ]);
}
