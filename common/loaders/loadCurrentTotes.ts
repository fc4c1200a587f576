import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** The totes that she has, or that are on their way. Only a member has any. */
export async function loadCurrentTotes(): Promise<void> {
  const { currentCustomerStore, totesStore } = rootStores;
  if (!currentCustomerStore.isSubscriber) return;
  await loadHers(
    'current totes',
    async () => (await ask(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' })).totes,
    totesStore.updateCurrentTotes,
  );
}
