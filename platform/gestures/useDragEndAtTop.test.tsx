/*
 * Plays each drag as its first and last offset and counts the calls of `onEnd`. The ref may stay
 * null, as the hook doesn't read it here.
 */
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDragEndAtTop } from './useDragEndAtTop';

const at = (y: number) =>
  ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

// From 300 to -20 also ends beyond the top, but it began elsewhere.
test.each([
  ['pulls down at the top', 0, -40, true],
  ['scrolls back to the top', 300, -20, false],
  ['scrolls away from it', 0, 200, false],
])('she %s', (_, from, to, isPull) => {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useDragEndAtTop({ current: null }, onEnd));
  result.current.onScrollBeginDrag?.(at(from));
  result.current.onScrollEndDrag?.(at(to));
  expect(onEnd).toHaveBeenCalledTimes(isPull ? 1 : 0);
});
