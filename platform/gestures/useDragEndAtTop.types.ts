import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Props for a scroll view that tell when she lets go of it at its top, as after a pull down. */
export type UseDragEndAtTop = (
  scrollView: RefObject<ScrollView | null>,
  onEnd?: () => void,
) => Pick<ScrollViewProps, 'onScrollEndDrag'>;
