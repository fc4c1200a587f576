/*
 * Plays a carousel of two pages, each 100 wide, under fake timers. The slots start at 0, 100, 200
 * and 300, the outer two being copies. The test reads the calls to `scrollTo` and reports each
 * arrival itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { PagedCarousel } from './PagedCarousel';

test('autoplay goes on from the last page to the first, and waits for a finger', () => {
  jest.useFakeTimers();
  render(
    <PagedCarousel width={100} autoplayMs={3000}>
      <View />
      <View />
    </PagedCarousel>,
  );
  const strip = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.mocked(strip.instance.scrollTo);
  // The carousel ignores a scroll event whose measured width is 0.
  const arriveAt = (x: number) =>
    fireEvent.scroll(strip, {
      nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 100 } },
    });
  // Clearing first leaves just the calls of one interval; none gives an empty list.
  function wait() {
    scrollTo.mockClear();
    act(() => jest.advanceTimersByTime(3000));
    return scrollTo.mock.calls.flat();
  }

  expect(wait()).toEqual([{ x: 200, animated: true }]);
  arriveAt(200);
  expect(wait()).toEqual([{ x: 300, animated: true }]);
  arriveAt(300);
  // 300 is the copy of the first page, whose original stands at 100.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 100, animated: false });
  screen.getByLabelText('第1页，共2页');

  fireEvent(strip, 'scrollBeginDrag');
  expect(wait()).toEqual([]);
  fireEvent(strip, 'scrollEndDrag');
  expect(wait()).toEqual([{ x: 200, animated: true }]);
});
