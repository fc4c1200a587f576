import { SERVICE_TYPES } from '@/api';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { ask } from '../requests/ask';

/** A tote that she has, or that is on its way, as the service knows it now. Rejects without one. */
export async function askCurrentTote(toteId: Maybe<number>): Promise<CurrentTote> {
  const { totes } = await ask(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' });
  const tote = totes?.find(({ id }) => id === toteId);
  if (!tote) throw 'No record';
  return tote;
}
