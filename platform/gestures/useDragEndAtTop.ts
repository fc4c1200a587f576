import type { UseDragEndAtTop } from './useDragEndAtTop.types';

export const useDragEndAtTop: UseDragEndAtTop = (_scrollView, onEnd) => ({
  onScrollEndDrag: ({ nativeEvent }) => nativeEvent.contentOffset.y <= 0 && onEnd?.(),
});
