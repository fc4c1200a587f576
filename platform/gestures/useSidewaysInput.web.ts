/*
 * Moves a horizontal scroll view by wheel, arrow keys and mouse drag. Each works out an offset for
 * `moveTo`, which calls `onMove` only if the view really moved. A touch scrolls the view natively
 * and is told of through the scroll event instead.
 */
import { useEffect, useEffectEvent } from 'react';
import type { UseSidewaysInput } from './useSidewaysInput.types';
import { watchPull } from './watchPull';

const DIRECTIONS: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};
/** A mouse wheel's notch counts about a hundred points, which would fling it. */
const MOST_WHEEL_STEPS = 2;

export const useSidewaysInput: UseSidewaysInput = (scrollView, { step, isEnabled, onMove }) => {
  // Calls the newest `onMove` without being a dependency, so a render in mid-drag doesn't replace
  // the listeners.
  const tell = useEffectEvent(onMove);

  useEffect(() => {
    if (!isEnabled) return;
    // In a browser a view is its element.
    const element = scrollView.current as unknown as HTMLElement;
    element.tabIndex = 0;
    element.style.cursor = 'grab';

    // At its end the view stays where it is, whatever she does.
    const moveTo = (offset: number) => {
      // The browser clamps `scrollLeft`, so only reading it back shows whether anything moved.
      const before = element.scrollLeft;
      element.scrollLeft = offset;
      if (element.scrollLeft !== before) tell();
    };
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      const most = MOST_WHEEL_STEPS * step;
      // With a step of 10, a notch of 100 moves the view by 20. A sideways delta is taken as it
      // is.
      const distance = event.deltaX || Math.max(-most, Math.min(event.deltaY, most));
      moveTo(element.scrollLeft + distance);
    };
    const onKey = (event: KeyboardEvent) => {
      const direction = DIRECTIONS[event.key];
      if (!direction) return;
      event.preventDefault();
      moveTo(element.scrollLeft + direction * step);
    };

    let from = 0;
    const stopPull = watchPull(element, {
      isSideways: true,
      canStart: (event) => event.type === 'mousedown',
      onStart() {
        // Distances count from the start of the drag: from 100, a drag of -30 leads to 130.
        from = element.scrollLeft;
      },
      onMove: (distance) => moveTo(from - distance),
      onEnd() {},
    });
    const watch = new AbortController();
    const { signal } = watch;
    // A passive listener could not call `preventDefault`, and the page would scroll along.
    element.addEventListener('wheel', onWheel, { passive: false, signal });
    element.addEventListener('keydown', onKey, { signal });
    let isTouched = false;
    element.addEventListener('touchmove', () => (isTouched = true), { passive: true, signal });
    // Before the view's own `onScroll`.
    element.addEventListener('scroll', () => isTouched && tell(), { capture: true, signal });
    return () => {
      stopPull();
      watch.abort();
    };
  }, [scrollView, step, isEnabled]);

  return { scrollEnabled: isEnabled };
};
