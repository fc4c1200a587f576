/*
 * Calls `onEnd` for a drag that both began and ended at the top or beyond it, where an offset of
 * exactly 0 counts.
 */
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { UseDragEndAtTop } from './useDragEndAtTop.types';

const isAtTop = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
  nativeEvent.contentOffset.y <= 0;

export const useDragEndAtTop: UseDragEndAtTop = (_scrollView, onEnd) => {
  // A ref outlasts a redraw between the two events, and causes none.
  const beganAtTop = useRef(false);
  return {
    onScrollBeginDrag(event) {
      beganAtTop.current = isAtTop(event);
    },
    onScrollEndDrag: (event) => beganAtTop.current && isAtTop(event) && onEnd?.(),
  };
};
