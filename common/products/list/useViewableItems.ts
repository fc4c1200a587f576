import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { initViewableItemsOnFocus } from '../../viewability/viewabilityTracker';
import type { ListItem } from './ListItem';

/**
 * Returns a list's `onViewableItems`. The list doesn't report again what it still shows when its
 * screen regains the focus, so the last report is put back then.
 */
export function useViewableItems() {
  const inView = useRef<readonly ListItem[]>([]);

  useFocusEffect(
    useCallback(() => {
      // The navigation tracker empties the items in view, and it runs after this.
      return afterInteractions(() =>
        initViewableItemsOnFocus(inView.current.map(({ id = null }) => ({ id }))),
      );
    }, []),
  );

  return useCallback((items: readonly ListItem[]) => {
    inView.current = items;
  }, []);
}
