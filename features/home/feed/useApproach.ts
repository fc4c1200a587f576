/*
 * Links the feed's scrolling to its places: what is in view opens at once, and the next section
 * below after interactions, one at a time. Each opening looks for a further one, until nothing
 * near is left.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { whenQuiet } from '@/api/whenQuiet';
import { useScrollListener } from '@/common/paging/useListScroll';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { useLatest } from '@/platform/useLatest';
import { useFeed } from './feedHooks';
import type { SectionShape } from './SectionPlaces';

/** Has each section drawn as she comes near it. Call the returned function when they have moved. */
export function useApproach(order: readonly string[], shapes: Record<string, SectionShape>) {
  const { places, scroll } = useFeed();
  const cancelNext = useRef<() => void>(undefined);
  const approach = () => {
    const next = places.approach(order, shapes, scroll.offset);
    if (!next || cancelNext.current) return;
    cancelNext.current = afterInteractions(() => {
      // Cleared before the next look, which would otherwise take this one for still waiting and
      // schedule nothing.
      cancelNext.current = undefined;
      places.open(next);
      latest.current();
    });
  };
  const latest = useLatest(approach);

  // The first drawing holds what she sees.
  useState(approach);
  useEffect(() => latest.current(), [latest, order]);
  useScrollListener(scroll, approach);
  useEffect(() => {
    let isOpen = true;
    whenQuiet('next on the home', () => {
      if (!isOpen) return;
      places.lookAhead();
      latest.current();
    });
    return () => {
      // The quiet moment may come after the feed is gone, and must not open sections then.
      isOpen = false;
      cancelNext.current?.();
      places.stop();
    };
  }, [places, latest]);
  return useCallback(() => latest.current(), [latest]);
}
