/*
 * Calls `onReveal` when the scroll view's element changes size, as it does on leaving `display:
 * none`: a ResizeObserver reports after layout, before the paint.
 */
import { useLayoutEffect } from 'react';
import { useLatest } from '../useLatest';
import type { UseReveal } from './useReveal.types';

export const useReveal: UseReveal = (scrollView, onReveal) => {
  const latest = useLatest(onReveal);
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => latest.current());
    observer.observe(scrollView.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [scrollView, latest]);
};
