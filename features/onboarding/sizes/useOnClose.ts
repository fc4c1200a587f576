import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';

/** Runs when the screen goes, by whichever way. */
export function useOnClose(callback?: () => void) {
  const latest = useLatest(callback);
  useEffect(() => () => latest.current?.(), [latest]);
}
