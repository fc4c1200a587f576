import { useEffect } from 'react';
import type { UseMousePaging } from './useMousePaging.types';
import { watchSwipe } from './watchSwipe';

/** Longer than a browser's smooth scroll over one page. */
const GLIDE_MS = 600;

export const useMousePaging: UseMousePaging = (scrollView, onHold, pageWidth) => {
  useEffect(() => {
    // In a browser a view is its element.
    const element = scrollView.current as unknown as HTMLElement;
    let from = 0;
    let snapTimer: ReturnType<typeof setTimeout> | undefined;

    const stop = watchSwipe(element, {
      canStart: (event) => event.type === 'mousedown',
      onStart() {
        from = element.scrollLeft;
      },
      onMove(distance) {
        onHold(true);
        clearTimeout(snapTimer);
        // With snapping on, the view can't stand between two pages.
        element.style.scrollSnapType = 'none';
        const reach = element.clientWidth - 2;
        element.scrollLeft = from - Math.max(-reach, Math.min(distance, reach));
      },
      onEnd(turn) {
        onHold(false);
        const width = pageWidth ?? element.getBoundingClientRect().width;
        scrollView.current?.scrollTo({ x: (Math.round(from / width) + turn) * width });
        snapTimer = setTimeout(() => element.style.removeProperty('scroll-snap-type'), GLIDE_MS);
      },
    });
    return () => {
      stop();
      clearTimeout(snapTimer);
    };
  }, [scrollView, onHold, pageWidth]);
};
