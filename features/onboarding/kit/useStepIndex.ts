import clamp from 'lodash/clamp';
import { useRef, useState } from 'react';

/** The index of a `StepPager` with so many pages. */
export function useStepIndex(count: number) {
  const [index, setIndex] = useState(0);
  const latest = useRef(0);
  const moveBy = (pages: number) => {
    latest.current = clamp(latest.current + pages, 0, count - 1);
    setIndex(latest.current);
  };

  return {
    index,
    /** As of now, also in a callback: a late answer must not move on from another page. */
    isShown: (place: number) => place === latest.current,
    forward: () => moveBy(1),
    back: () => moveBy(-1),
  };
}
