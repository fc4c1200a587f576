/*
 * Follows sideways drags with `watchPull` on the element behind the returned `ref`. The caller
 * must put that `ref` on a view, since the effect attaches listeners to it after mounting.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { UseSidewaysDrag } from './useSidewaysDrag.types';
import { watchPull } from './watchPull';

export const useSidewaysDrag: UseSidewaysDrag = (handlers) => {
  const ref = useRef<View>(null);
  const latest = useLatest(handlers);

  useEffect(
    () =>
      // In a browser a view is its element.
      watchPull(ref.current as unknown as HTMLElement, {
        isSideways: true,
        canStart: () => true,
        // Read through `latest` at each call, so new handlers need no new listeners.
        onMove: (distance) => latest.current.onMove(distance),
        onEnd: (distance) => latest.current.onEnd(distance),
      }),
    [latest],
  );
  return { ref };
};
