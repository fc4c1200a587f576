/*
 * Checks the countdown's text and its `onEnd` against a faked clock that starts at `NOW`. Timers
 * and date move together in `wait`, while `comeBackAfter` moves the date alone and then reports
 * the app as active, as after a stay in the background. The mocked `appState.listen` collects the
 * listeners that `comeBackAfter` calls.
 */
import { act, render, screen } from '@testing-library/react-native';
import { readServiceTime, toMoment } from '@/platform/clocks';
import { appState } from '@/platform/device/appState';
import type { AppStatus } from '@/platform/device/appState.types';
import { Text } from '../text/Text';
import { CountDownTimer, type TimeLeft } from './CountDownTimer';

const NOW = toMoment('2024-03-15 12:00');
const listeners = new Set<(status: AppStatus) => void>();
const onEnd = jest.fn();

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/**
 * No timer fires during the jump, so a right text afterwards can only come from reading the clock
 * again.
 */
function comeBackAfter(seconds: number) {
  jest.setSystemTime(Date.now() + seconds * 1000);
  act(() => {
    for (const listener of listeners) listener('active');
  });
}

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  onEnd.mockClear();
  jest.spyOn(appState, 'listen').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

const withDays = (left: TimeLeft) => <Text>{Object.values(left).join(' ')}</Text>;

// The first row is 65 minutes away and shows 05:00, because without a type the hours are left out.
// The third passes its milliseconds as a text of digits.
test.each([
  [{ time: '2024-03-15 13:05:00' }, '05:00', '04:59'],
  [{ time: NOW + 600_000, type: 'MM' }, '10', '09'],
  [
    { time: String(NOW + 3_600_000), type: 'HH', extraString: '剩', finishedString: '止' },
    '剩01:00:00止',
    '剩00:59:59止',
  ],
  [{ time: '2024-03-17 12:00:00', renderTimeView: withDays }, '02 00 00 00', '01 23 59 59'],
] as const)('%j shows %s, then %s', (props, first, second) => {
  render(<CountDownTimer {...props} />);
  expect(screen.root).toHaveTextContent(first);
  wait(1);
  expect(screen.root).toHaveTextContent(second);
});

// A past time stands at zero and still ends, on the first tick; an unreadable one never does.
test.each([
  [NOW - 5000, 1],
  ['稍后', 0],
  ['', 0],
  [null, 0],
  [undefined, 0],
])('the time %p shows zero and ends %i times', (time, ends) => {
  render(<CountDownTimer time={time} onEnd={onEnd} />);
  expect(screen.root).toHaveTextContent('00:00');
  wait(5);
  expect(onEnd).toHaveBeenCalledTimes(ends);
});

test('catches up after the background, and ends once for each time', () => {
  render(<CountDownTimer time={NOW + 602_000} onEnd={() => onEnd('outdated')} />);
  comeBackAfter(600);
  expect(screen.root).toHaveTextContent('00:02');
  screen.rerender(<CountDownTimer time={NOW + 602_000} onEnd={onEnd} />);
  // From 00:02 two ticks lead to zero, and only the third ends it.
  wait(2);
  expect(onEnd).not.toHaveBeenCalled();
  wait(1);
  // Coming back restarts the timer, but an end already told must not be told again.
  comeBackAfter(7);
  wait(10);
  // One call without arguments: the callback of the latest render ran, not the outdated one.
  expect(onEnd.mock.calls).toEqual([[]]);

  screen.rerender(<CountDownTimer time={Date.now() + 3000} onEnd={onEnd} />);
  expect(screen.root).toHaveTextContent('00:03');
  wait(4);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('goes on once an answer has told that the clock was ahead', () => {
  const answered = (moment: number) => readServiceTime(new Date(moment).toUTCString());
  render(<CountDownTimer time={NOW + 2000} onEnd={onEnd} />);
  wait(3);
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The service's time is now 62 seconds before the end. The next tick finds time left and starts
  // anew, at 61 seconds.
  answered(NOW - 60_000);
  wait(1);
  expect(screen.root).toHaveTextContent('01:01');
  wait(62);
  // Sets the service clock right again, since its correction would outlast this test.
  answered(Date.now());
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('never ends after its view has gone', () => {
  render(<CountDownTimer time={NOW + 1000} onEnd={onEnd} />).unmount();
  comeBackAfter(1);
  wait(5);
  expect(onEnd).not.toHaveBeenCalled();
});
