import { useRef } from 'react';

const PAUSE_MS = 1000;

/**
 * Returns a function that tells whether she may move on now. It says yes once in each pause, so
 * that the second of two quick taps doesn't answer the next page unseen.
 */
export function useMoveGuard(pauseMs = PAUSE_MS) {
  const movedAt = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - movedAt.current < pauseMs) return false;
    movedAt.current = now;
    return true;
  };
}
