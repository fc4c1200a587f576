/*
 * Calls `onEnd` when a pull that began at the top of the scroll view ends with a distance above
 * zero.
 */
import { useEffect } from 'react';
import type { UseDragEndAtTop } from './useDragEndAtTop.types';
import { watchPull } from './watchPull';

export const useDragEndAtTop: UseDragEndAtTop = (scrollView, onEnd) => {
  useEffect(() => {
    // In a browser a view is its element.
    const element = scrollView.current as unknown as HTMLElement | null;
    // Without a handler nothing is watched.
    if (!element || !onEnd) return;
    return watchPull(element, {
      canStart: () => element.scrollTop <= 0,
      onMove() {},
      onEnd: (distance) => distance > 0 && onEnd(),
    });
  }, [scrollView, onEnd]);
  return {};
};
