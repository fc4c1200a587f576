import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { startInHost } from './startInHost';

jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  reloadAppAsync: jest.fn(),
}));
jest.useFakeTimers();

test('the app starts anew for a folded phone, not for a turned one, and never in a circle', async () => {
  const turnTo = async (width: number, height: number) => {
    const window = { width, height, scale: 2, fontScale: 1 };
    Dimensions.set({ window, screen: window });
    await jest.advanceTimersByTimeAsync(1000);
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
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
