import {
  createContext,
  type PropsWithChildren,
  startTransition,
  use,
  useEffect,
  useState,
} from 'react';
import { afterInteractions } from '@/platform/device/afterInteractions';
import type { laterHome } from './laterHome';

type LaterHome = typeof laterHome;

const RETRY_MS = 3000;

const LaterHomeContext = createContext<LaterHome | null>(null);

/** Null while the first screen is being drawn. */
export const useLaterHome = () => use(LaterHomeContext);

/** Fetches what lies below the home's first screen, as soon as that screen stands. */
export function LaterHomeProvider({
  load,
  children,
}: PropsWithChildren<{ load(): Promise<LaterHome> }>) {
  const [later, setLater] = useState<LaterHome | null>(null);

  useEffect(() => {
    let isWanted = true;
    // A failure isn't shown: the first screen works without the rest.
    const fetchRest = () => {
      if (!isWanted) return;
      load().then(
        // Drawn in slices: all at once it would hold up a scroll.
        (home) => startTransition(() => setLater(home)),
        () => setTimeout(fetchRest, RETRY_MS),
      );
    };
    afterInteractions(fetchRest);
    return () => {
      isWanted = false;
    };
  }, [load]);

  return <LaterHomeContext value={later}>{children}</LaterHomeContext>;
}
