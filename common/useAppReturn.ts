import { useEffect } from 'react';
import { appState } from '@/platform/device/appState';
import { useLatest } from '@/platform/useLatest';

/** Hears each return of the app to the foreground, as from a payment app, while the view exists. */
export function useAppReturn(listener: () => void) {
  const latest = useLatest(listener);
  useEffect(() => appState.listen((status) => status === 'active' && latest.current()), [latest]);
}
