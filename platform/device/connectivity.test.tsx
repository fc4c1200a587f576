import type { NetworkState } from 'expo-network';
import { connectivity } from './connectivity';

let mockReport = (_state: object) => {};
jest.mock('expo-network', () => ({
  addNetworkStateListener(listener: (state: object) => void) {
    mockReport = listener;
    return { remove() {} };
  },
  getNetworkStateAsync: async () => ({ type: 'CELLULAR', isConnected: true }),
}));

const told = jest.fn();
const report = (change?: object) =>
  mockReport({ type: 'CELLULAR', isConnected: true, ...change } as NetworkState);

beforeEach(() => {
  jest.useFakeTimers();
  told.mockClear();
});

test('a change is told at once, and a flicker of the same signal once a minute', async () => {
  const stop = connectivity.watch(told);
  await jest.advanceTimersByTimeAsync(0);
  expect(told.mock.calls).toEqual([[true]]);

  for (let second = 0; second < 59; second++) {
    report();
    jest.advanceTimersByTime(1000);
  }
  expect(told).toHaveBeenCalledTimes(1);
  // Pictures may have given up in the dead spot that these reports have ended.
  jest.advanceTimersByTime(1000);
  expect(told).toHaveBeenCalledTimes(2);

  report({ type: 'NONE', isConnected: false });
  report({ type: 'WIFI' });
  report({ type: 'WIFI' });
  expect(told.mock.calls.slice(2)).toEqual([[false], [true]]);

  stop();
  jest.advanceTimersByTime(60_000);
  expect(told).toHaveBeenCalledTimes(4);
});

test('who has stopped watching hears nothing more, not even the first answer', async () => {
  connectivity.watch(told)();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).not.toHaveBeenCalled();
});
