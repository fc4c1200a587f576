import { startTransition, useEffect, useState } from 'react';
import type { laterHome } from './laterHome';

type LaterHome = typeof laterHome;

const RETRY_MS = 3000;

let loaded: LaterHome | null = null;
const listeners = new Set<(home: LaterHome) => void>();

/** Fetches what lies below the home's first screen. Call it as soon as that screen stands. */
export function fetchLaterHome(load: () => Promise<LaterHome>): void {
  load().then(
    (home) => {
      loaded = home;
      // Drawn in slices: all at once it would hold up a scroll.
      startTransition(() => {
        for (const draw of listeners) draw(home);
      });
    },
    // A failure isn't shown: the first screen works without the rest.
    () => setTimeout(() => fetchLaterHome(load), RETRY_MS),
  );
}

/** For what draws nothing of it until she or the service asks. */
export const getLoadedHome = () => loaded;

/** Null while the first screen is being drawn. No context: its change would search the whole home. */
export function useLaterHome(): LaterHome | null {
  const [drawn, setDrawn] = useState(loaded);

  useEffect(() => {
    // It may have come since this view was drawn.
    setDrawn(loaded);
    listeners.add(setDrawn);
    return () => void listeners.delete(setDrawn);
  }, []);
  return drawn;
}
