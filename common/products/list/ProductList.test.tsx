/*
 * Drives ProductList with hand-made layout, scroll and touch events on fake timers, and counts how
 * often it asks for a further page. The show helper renders a list whose data stays the same,
 * gives it a size and returns the means to scroll it and to read the count. The time between
 * requests matters, so the tests move the clock themselves through wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ProductList } from './ProductList';

jest.useFakeTimers();

const DRESS = {
  __typename: 'Product',
  id: '7',
  type: 'Clothing',
  title: '连衣裙',
  brand: null,
  category: null,
  catalogue_photos: null,
  swappable: true,
};
const SCREEN = { width: 375, height: 800 };

const list = () => screen.getByTestId('product-list');
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/** A list that never grows, as when every further page fails. */
function show(height: number, { data = [DRESS], isMore = true } = {}) {
  const onEndReached = jest.fn(() => isMore);
  render(<ProductList data={data} onEndReached={onEndReached} />);
  // No real layout runs here, so the list learns its own size and that of its content from these
  // two events.
  fireEvent(list(), 'layout', { nativeEvent: { layout: SCREEN } });
  fireEvent(list(), 'contentSizeChange', SCREEN.width, height);
  return {
    asked: () => onEndReached.mock.calls.length,
    scrollTo: (y: number) =>
      fireEvent.scroll(list(), {
        nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: SCREEN },
      }),
  };
}

test('a new extraData redraws items that were changed in place', () => {
  const dress = { ...DRESS };
  const data = [dress];
  render(<ProductList data={data} extraData={1} />);
  // The array and the record stay the same objects, so the new extraData alone can bring the new
  // title to the screen.
  dress.title = '半裙';
  screen.rerender(<ProductList data={data} extraData={2} />);
  expect(screen.getByLabelText('半裙')).toBeTruthy();
});

test('a short list asks again ever more slowly, and then only when she touches it', () => {
  const { asked } = show(400);
  // The waits add up: the counts are read after 1, 3, 7, 607 and 1207 seconds, and the last ten
  // minutes bring no further request.
  const counts = [1, 2, 4, 600, 600].map((seconds) => {
    wait(seconds);
    return asked();
  });
  expect(counts).toEqual([1, 2, 3, 6, 6]);
  fireEvent(list(), 'touchEnd', { nativeEvent: { touches: [] } });
  expect(asked()).toBe(7);
});

test('scrolling about at the end asks again, but not with every move', () => {
  const { asked, scrollTo } = show(5000);
  scrollTo(2500);
  // With 5000 of content and a screen of 800 the end is at 4200, so 1700 still lie below here.
  expect(asked()).toBe(0);
  for (const offset of [2700, 4200, 2000, 4200]) scrollTo(offset);
  expect(asked()).toBe(1);

  wait(600);
  const before = asked();
  for (const offset of [4100, 4200]) scrollTo(offset);
  expect(asked()).toBe(before + 1);
});

test.each([
  ['is empty', { data: [] }, () => {}, 0],
  ['has no further page', { isMore: false }, () => {}, 1],
  ['is gone', {}, () => screen.unmount(), 1],
])("a list that %s doesn't go on asking", (_name, settings, then, times) => {
  const { asked } = show(400, settings);
  then();
  wait(600);
  expect(asked()).toBe(times);
});
