import { useEffect, useRef } from 'react';
import type { UseMomentumEnd } from './useMomentumEnd.types';

/** The toolkit repeats its last scroll event after 100 ms; a shorter pause would count twice. */
const REST_MS = 150;

export const useMomentumEnd: UseMomentumEnd = (onRest, onScroll) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestOnRest = useRef(onRest);

  useEffect(() => {
    latestOnRest.current = onRest;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    scrollEventThrottle: 16,
    onScroll(event) {
      onScroll?.(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latestOnRest.current(event), REST_MS);
    },
  };
};
