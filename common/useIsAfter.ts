import { useEffect, useState } from 'react';

/** True once the view has existed for this long. */
export function useIsAfter(delayMs: number) {
  const [isAfter, setIsAfter] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsAfter(true), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
  return isAfter;
}
