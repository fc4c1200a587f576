/*
 * Checks that coming back to the app announces changed totes only after more than two minutes
 * away. The app-state listener is called by hand and the fake clock is moved between the two
 * calls.
 */
import { renderHook } from '@testing-library/react-native';
import { totesChanged } from '@/common/events/facts';
import { appState } from '@/platform/device/appState';
import { useTotesRefresh } from './useTotesRefresh';

jest.mock('@/common/events/facts', () => ({
  totesChanged: jest.fn(),
  membershipChanged: jest.fn(),
}));
jest.useFakeTimers();

// A clock set back by 300 minutes counts by its absolute difference, 300 minutes, which is over
// the limit of two.
test.each([
  ['a minute', 1, 0],
  ['three minutes', 3, 1],
  ['a night with a clock set back', -300, 1],
])('she is back after %s', (_, minutes, times) => {
  const listen = jest.spyOn(appState, 'listen');
  renderHook(useTotesRefresh);
  listen.mock.lastCall?.[0]('background');
  jest.setSystemTime(Date.now() + minutes * 60_000);
  listen.mock.lastCall?.[0]('active');
  expect(totesChanged).toHaveBeenCalledTimes(times);
  // The mock is shared by the cases, so its count has to return to zero after each.
  jest.mocked(totesChanged).mockClear();
});
