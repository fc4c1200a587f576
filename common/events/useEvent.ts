import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { AppEvents } from './AppEvents';
import { listenTo } from './events';

/** Hears an event for as long as the view exists. */
export function useEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): void {
  const latest = useLatest(listener);
  useEffect(() => listenTo(name, (payload) => latest.current(payload)), [name, latest]);
}
