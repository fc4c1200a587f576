import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Props for a scroll view that tell when she has pulled it down from its top and lets go. */
export type UseDragEndAtTop = (
  scrollView: RefObject<ScrollView | null>,
  onEnd?: () => void,
) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'>;
