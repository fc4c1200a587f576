/*
 * Asks for the perfect closet stats on mount if a customer is signed in, and returns them along
 * with count, by which a caller can ask again.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QEURY_SATISFIED_COUNT } from '@/api/groups/closet';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';

export type PerfectClosetStats = Member<
  Answer<typeof QEURY_SATISFIED_COUNT, 'me'>,
  'perfect_closet_stats'
>;

/** Counts her perfect scores. */
export function usePerfectClosetStats() {
  const [stats, setStats] = useState<Maybe<PerfectClosetStats>>();

  const count = useLoad(async () => {
    const { me } = await ask(SERVICE_TYPES.closet.QEURY_SATISFIED_COUNT, {});
    // Null means an answer without stats, undefined that none has come yet.
    setStats(me?.perfect_closet_stats ?? null);
  });

  useEffect(() => {
    // A later sign-in doesn't rerun this effect by itself; the caller has to call count then.
    if (rootStores.currentCustomerStore.id) count();
  }, [count]);
  return { stats, count };
}
