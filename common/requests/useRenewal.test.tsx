/*
 * Checks when `useRenewal` tells its listener that a screen is old. Each case is a row of steps
 * that `play` acts out on one rendered hook, noting the running number of calls after each, so a
 * repeated number means that the step went unheard.
 */
import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { appState } from '@/platform/device/appState';
import { session } from '@/stores/customer/session';
import { useRenewal } from './useRenewal';

jest.useFakeTimers();
const MINUTE_MS = 60_000;

/** Plays the steps on a screen, and tells how often it has heard that it is old after each. */
function play(steps: string) {
  const heard = jest.fn();
  const comeBack: (() => void)[] = [];
  let isInFront = true;
  const navigation = {
    isFocused: () => isInFront,
    addListener(_: 'focus', listener: () => void) {
      comeBack.push(listener);
      return () => {};
    },
  };
  const listen = jest.spyOn(appState, 'listen');
  const { unmount } = renderHook(() => useRenewal(heard), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    ),
  });
  const away = (minutes: number) => {
    listen.mock.lastCall?.[0]('background');
    // Moves the faked clock while she is away. Pieces add up: 25, 50, then 75 minutes pass the
    // hour on the third, and the sum starts again at zero.
    jest.setSystemTime(Date.now() + minutes * MINUTE_MS);
    listen.mock.lastCall?.[0]('active');
  };
  const actions: Record<string, () => void> = {
    cover() {
      isInFront = false;
    },
    uncover() {
      // Has to precede the listeners: `renew` asks `isFocused` again, and would leave the screen
      // old and unheard.
      isInFront = true;
      for (const listener of comeBack) listener();
    },
    renewSession: () => runInAction(() => void session.renewals++),
  };
  const counts = steps.split(' ').map((step) => {
    // A step that names no action is a number of minutes away.
    (actions[step] ?? (() => away(Number(step))))();
    return heard.mock.calls.length;
  });
  unmount();
  return counts;
}

test.each([
  ['a night away', '500 1', [1, 1]],
  ['an hour in pieces', '25 25 25 25', [0, 0, 1, 1]],
  ['a clock that was set back', '-300 60', [1, 2]],
  ['a renewed session', 'renewSession', [1]],
  [
    'one that is covered, once she comes to it',
    'cover 60 renewSession uncover uncover',
    [0, 0, 0, 1, 1],
  ],
])('a screen grows old by %s', (_, steps, counts) => {
  expect(play(steps)).toEqual(counts);
});
