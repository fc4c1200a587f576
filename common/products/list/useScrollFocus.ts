import throttle from 'lodash/throttle';
import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { ListScroll } from '../../paging/useListScroll';
import { type GridGeometry, getFocusIndexByOffset } from './getFocusIndexByOffset';
import type { ListItem } from './ListItem';

const INTERVAL_MS = 100;
/** Further than this within one interval is a fling. */
const SLOW_DISTANCE = 100;
const NO_FOCUS = -1;

/**
 * While she scrolls slowly, names the product whose photos play. `barHeight` is that of a bar
 * which lies over the top of the list.
 */
export function useScrollFocus(scroll: ListScroll, items: readonly ListItem[], barHeight = 0) {
  const latestItems = useLatest(items);

  useEffect(() => {
    let previous: number | undefined;
    let geometry: GridGeometry | undefined;

    function measure(): GridGeometry | undefined {
      const { list } = scroll;
      if (list?.headerLength === undefined) return undefined;
      const { headerLength, averageCellLength } = list;
      return { headerLength: headerLength - barHeight, averageCellLength, rowLength: 2 };
    }

    function update(offset: number) {
      const distance = Math.abs(offset - (previous ?? offset));
      previous = offset;
      if (distance > SLOW_DISTANCE) return;

      const index = getFocusIndexByOffset(offset, geometry);
      geometry ??= measure();
      const item = index === undefined ? undefined : latestItems.current[index];
      rootStores.viewableStore.updateOnfocusIndex(item?.id ?? NO_FOCUS);
    }

    return scroll.listen(throttle(update, INTERVAL_MS, { trailing: false }));
  }, [scroll, latestItems, barHeight]);
}
