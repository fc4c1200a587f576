/*
 * Checks which touches count as a tap, for `Touchable` and for `Text` alike. `slide` plays a
 * finger's path as responder events, and the test then counts the calls of one shared `onPress`
 * mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

jest.unmock('react-native/Libraries/Text/Text');

/**
 * The real store, so that the events carry a history built from the same touches.
 */
const { touchHistory, recordTouchTrack } = jest.requireActual(
  'react-native/src/private/renderer/events/ResponderTouchHistoryStore',
).default;

/** Where the script believes the button to be. */
const button = { measure: (tell: (...box: number[]) => void) => tell(0, 0, 80, 30, 10, 700) };

/** A finger's way over the screen, as the phones tell of it. */
function slide(...[down, ...way]: [number, number][]) {
  const touchable = screen.getByTestId('button');
  const tell = (kind: string, [pageX, pageY]: [number, number], name: string) => {
    const finger = { identifier: 3, pageX, pageY, timestamp: Date.now() };
    const touches = kind === 'topTouchEnd' ? [] : [finger];
    const nativeEvent = { ...finger, touches, changedTouches: [finger] };
    recordTouchTrack(kind, nativeEvent);
    fireEvent(touchable, name, { nativeEvent, touchHistory, currentTarget: button, persist() {} });
  };
  // The first place is the touch down, the others are moves. The finger lifts at the last place,
  // or where it came down if it never moved.
  tell('topTouchStart', down as [number, number], 'responderGrant');
  for (const place of way) tell('topTouchMove', place, 'responderMove');
  tell('topTouchEnd', way.at(-1) ?? (down as [number, number]), 'responderRelease');
}

const onPress = jest.fn();

test.each<[string, ReactElement]>([
  ['button', <Touchable key="" testID="button" onPress={onPress} />],
  ['text', <Text key="" testID="button" onPress={onPress} />],
])('a %s answers a tap wherever it has moved, but no finger that slides away', (_, element) => {
  render(element);

  // Far from the measured box, which starts at 700 down, yet it must count: the finger moves only
  // 2 across and 3 down.
  slide([40, 100], [42, 103]);
  expect(onPress).toHaveBeenCalledTimes(1);

  // This one starts inside the box, but 70 points upwards make it a slide, so the count stays at
  // 1.
  slide([40, 710], [40, 640]);
  expect(onPress).toHaveBeenCalledTimes(1);

  // A screen reader's tap has no place.
  const target = {};
  fireEvent(screen.getByTestId('button'), 'click', {
    nativeEvent: {},
    target,
    currentTarget: target,
  });
  expect(onPress).toHaveBeenCalledTimes(2);
  // Both cases share the mock. Without this the second would find 3 calls where it expects 1.
  onPress.mockClear();
});
