import { useCallback, useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import type { QEURY_SATISFIED_COUNT } from '@/api/groups/closet';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';

export type PerfectClosetStats = Member<
  Answer<typeof QEURY_SATISFIED_COUNT, 'me'>,
  'perfect_closet_stats'
>;

/** Counts her perfect scores. After a failure there is just no card. */
export function usePerfectClosetStats() {
  const [stats, setStats] = useState<Maybe<PerfectClosetStats>>();

  const count = useCallback(() => {
    QNetwork(SERVICE_TYPES.closet.QEURY_SATISFIED_COUNT, {}, ({ data }) =>
      setStats(data.me?.perfect_closet_stats),
    );
  }, []);

  useEffect(() => {
    if (rootStores.currentCustomerStore.id) count();
  }, [count]);
  return { stats, count };
}
