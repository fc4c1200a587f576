import { useEffect, useState } from 'react';
import { membershipChanged, totesChanged } from '@/common/events/facts';
import { appState } from '@/platform/device/appState';

const STALE_AFTER_MS = 120_000;

/** Keeps the tab fresh when she opens it, pulls it, or comes back after a while. */
export function useTotesRefresh() {
  const [refreshing, setRefreshing] = useState(false);

  useEffect(() => {
    // The overview, if she has one, loads the rest.
    membershipChanged();
    let leftAt: number | null = null;
    return appState.listen((status) => {
      if (status === 'background') leftAt = Date.now();
      if (status !== 'active') return;
      // A clock that was set back meanwhile can't tell how long it was.
      if (leftAt !== null && Math.abs(Date.now() - leftAt) > STALE_AFTER_MS) totesChanged();
      leftAt = null;
    });
  }, []);

  function pull() {
    if (refreshing) return;
    setRefreshing(true);
    totesChanged().finally(() => setRefreshing(false));
  }

  return { refreshing, pull };
}
