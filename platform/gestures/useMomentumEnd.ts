/*
 * Hands the platform's own momentum-end event to `onRest`, with no timer.
 */
import type { UseMomentumEnd } from './useMomentumEnd.types';

export const useMomentumEnd: UseMomentumEnd = (onRest, onScroll) => ({
  onMomentumScrollEnd: onRest,
  onScroll,
  scrollEventThrottle: 16,
});
