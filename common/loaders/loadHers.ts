import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';

/**
 * Loads a record of hers until it has come. A visitor has none, and an answer without it says
 * nothing. `key` names the load: one at a time.
 */
export function loadHers<Found>(
  key: string,
  request: () => Promise<Maybe<Found>>,
  store: (found: Found) => unknown,
): Promise<void> {
  if (!rootStores.currentCustomerStore.id) return Promise.resolve();
  return loadUntilAnswered(key, async () => {
    const found = await request();
    if (!found) throw NETWORK_MESSAGE;
    await store(found);
  });
}
