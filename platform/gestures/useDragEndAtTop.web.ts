import { useEffect } from 'react';
import type { UseDragEndAtTop } from './useDragEndAtTop.types';
import { watchPull } from './watchPull';

export const useDragEndAtTop: UseDragEndAtTop = (scrollView, onEnd) => {
  useEffect(() => {
    // In a browser a view is its element.
    const element = scrollView.current as unknown as HTMLElement | null;
    if (!element || !onEnd) return;
    return watchPull(element, {
      // A list may be a point taller than its frame, only so that a phone lets her drag it.
      canStart: () => element.scrollTop <= 1,
      onMove() {},
      onEnd: (distance) => distance > 0 && onEnd(),
    });
  }, [scrollView, onEnd]);
  return {};
};
