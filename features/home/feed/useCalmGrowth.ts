import { startTransition, useEffect, useState } from 'react';

/** More of the same are drawn between the frames of her scrolling, and others at once. */
export function useCalmGrowth<Item>(latest: readonly Item[]): readonly Item[] {
  const [drawn, setDrawn] = useState(latest);
  const isGrowth = drawn.length > 0 && drawn[0] === latest[0];
  if (!isGrowth && drawn !== latest) setDrawn(latest);

  useEffect(() => {
    if (isGrowth && drawn !== latest) startTransition(() => setDrawn(latest));
  }, [isGrowth, drawn, latest]);
  return isGrowth ? drawn : latest;
}
