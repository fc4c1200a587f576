import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import type { UseDragSurface } from './useDragSurface.types';

/** Some browsers count a wheel's turn in lines. */
const LINE_HEIGHT = 33;

export const useDragSurface: UseDragSurface = (onMouseWheel) => {
  const ref = useRef<View>(null);

  const onWheel = useEffectEvent((event: WheelEvent, element: HTMLElement) => {
    event.preventDefault();
    const { left, top } = element.getBoundingClientRect();
    const unit = event.deltaMode === event.DOM_DELTA_PIXEL ? 1 : LINE_HEIGHT;
    onMouseWheel(event.deltaY * unit, { x: event.clientX - left, y: event.clientY - top });
  });

  useEffect(() => {
    // In a browser a view is its element.
    const element = ref.current as unknown as HTMLElement;
    Object.assign(element.style, { touchAction: 'none', cursor: 'grab' });
    const watch = new AbortController();
    const options = { passive: false, signal: watch.signal };
    // React's own wheel listeners are passive: they couldn't keep the page from zooming.
    element.addEventListener('wheel', (event) => onWheel(event, element), options);
    // A browser repeats each tap as a mouse click, which would count as one more tap. And with the end
    // of a throw prevented, not its start, Chromium drops the next tap anywhere within a second.
    element.addEventListener('touchstart', (touch) => touch.preventDefault(), options);
    return () => watch.abort();
  }, []);

  return { ref };
};
