import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { ask } from '../requests/ask';

/** What she reads of a tote that went back meanwhile. */
export const GONE_TOTE = '这个衣箱已不在你手上';

/**
 * For `isDone`: asks one of the totes that she has, or that are on their way, as the service knows it
 * now. Where it is none of them any more, it has gone back.
 */
export async function isDoneInTote(
  toteId: Maybe<number>,
  isDone: (tote: CurrentTote) => boolean,
): Promise<boolean | string> {
  const { totes } = await ask(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' });
  if (!totes) throw NETWORK_MESSAGE;
  const tote = totes.find(({ id }) => id === toteId);
  if (tote) return isDone(tote);
  rootStores.totesStore.updateCurrentTotes(totes);
  return GONE_TOTE;
}
