import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { device } from '@/platform/device/device';
import { startInHost } from './startInHost';

jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  // So that the storage goes on at once, as for the next start.
  reloadAppAsync: jest.fn(() => Promise.reject(new Error('no activity'))),
}));
jest.useFakeTimers();

async function turnTo(width: number, height: number) {
  const window = { width, height, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  await jest.advanceTimersByTimeAsync(1000);
  return jest.mocked(reloadAppAsync).mock.calls.length;
}

/** It listens for good, so the one before gets no more to hear. */
const listen = jest.spyOn(Dimensions, 'addEventListener');
afterEach(() => {
  for (const { value } of listen.mock.results) value.remove();
  jest.clearAllMocks();
});

test('an iPhone or iPad starts anew for another shorter side, in wide windows too', async () => {
  await turnTo(1000, 700);
  startInHost('app');
  expect([await turnTo(700, 1000), await turnTo(1000, 600)]).toEqual([0, 1]);
});

test('Android starts anew for a folded phone, not for a turned one, and never in a circle', async () => {
  jest.replaceProperty(device, 'os', 'android');
  await turnTo(700, 800);
  startInHost('app');
  expect([await turnTo(800, 700), await turnTo(700, 800), await turnTo(360, 800)]).toEqual([
    0, 0, 1,
  ]);

  // The next start may hear of the whole screen first, and then of the same half.
  expect(await turnTo(360, 801)).toBe(1);
  // She folds it back at once.
  expect(await turnTo(500, 800)).toBe(2);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await turnTo(500, 801)).toBe(3);
});
