import { connectivity } from '@/platform/device/connectivity';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { sentEvents } from '../analytics/sentEvents';
import { initJVerification, readyOneClickSignIn } from './initJVerification';

jest.useFakeTimers();

const { appStore, currentCustomerStore } = rootStores;

// Either value, if left over from an earlier test, would make initJVerification return before it
// calls the SDK.
beforeEach(() => {
  standIns.reset();
  appStore.isPreLoginSuccess = false;
  currentCustomerStore.id = null;
});

const times = <Value>(count: number, value: Value) => Array<Value>(count).fill(value);
const succeeded = ['preLogin_result', { result: '成功', result_code: 7000 }];
/**
 * The code is a number when the SDK refuses, but a string once the attempts are used up.
 */
const failed = (result_code: unknown) => ['preLogin_result', { result: '失败', result_code }];

// Columns: the name, the SDK's answers, the number of pre-login attempts, and the last event. In
// the second row a true follows ten refusals, so an eleventh check would start a pre-login and
// fail the row.
test.each<
  [string, { init?: number; checks?: boolean[]; preLogins?: (number | null)[] }, number, unknown[]]
>([
  [
    'the SDK does not start',
    { init: 8005 },
    0,
    ['jverfication_init_result', { code: '8005', content: '' }],
  ],
  [
    'the network never vouches',
    { checks: [...times(10, false), true] },
    0,
    ['check_verify_fail', undefined],
  ],
  ['the network vouches at the last check', { checks: [...times(9, false), true] }, 1, succeeded],
  ['the SDK is ready at the third attempt', { preLogins: [8004, 8005, 7000] }, 3, succeeded],
  ['the SDK refuses', { preLogins: [7001] }, 1, failed(7001)],
  ['the SDK is never ready', { preLogins: times(5, 8004) }, 5, failed('8004')],
  ['the SDK never has a result', { preLogins: times(5, null) }, 5, failed('sdk_init_fail')],
])('%s', async (_, { init = 8000, checks = [true], preLogins = [] }, attempts, lastEvent) => {
  standIns.answerNext('oneClickSignIn', 'initClient', { code: init, content: '' });
  for (const check of checks) standIns.answerNext('oneClickSignIn', 'checkVerifyEnable', check);
  // A null stays null and stands for an attempt without a result.
  for (const code of preLogins) standIns.answerNext('oneClickSignIn', 'preLogin', code && { code });

  initJVerification();
  // Longer than any row needs: ten checks have nine one-second waits between them, five pre-logins
  // four. The async form also lets the promises between the timers settle.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sentEvents().filter(([id]) => id === 'preLogin_start')).toHaveLength(attempts);
  expect(sentEvents().at(-1)).toEqual(lastEvent);
  // Compared by identity, so the successful rows must use the shared `succeeded` array itself.
  expect(appStore.isPreLoginSuccess).toBe(lastEvent === succeeded);
});

test('the SDK starts with the first connection, once', () => {
  const watchers = new Set<(isConnected: boolean) => void>();
  jest.spyOn(connectivity, 'watch').mockImplementation((listener) => {
    watchers.add(listener);
    return () => watchers.delete(listener);
  });
  readyOneClickSignIn();
  // Counted without awaiting, as the first SDK call is made synchronously. The later `true` adds
  // nothing because the watcher has removed itself.
  const starts = [false, true, false, true].map((isConnected) => {
    for (const tell of watchers) tell(isConnected);
    return standIns.calls.length;
  });
  expect(starts).toEqual([0, 1, 1, 1]);
});

test('a signed-in customer is spared the SDK', async () => {
  currentCustomerStore.id = '7';
  await initJVerification();
  expect(standIns.calls).toEqual([]);
});
