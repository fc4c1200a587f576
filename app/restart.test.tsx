// The restart for a new width, and the start after it, with the whole app.
import AsyncStorage from '@react-native-async-storage/async-storage';
import { CommonActions } from '@react-navigation/native';
import { act, cleanupAsync, render } from '@testing-library/react-native';
import { navigationRef } from '@/common/navigation/navigationRef';
import { backKey } from '@/platform/device/backKey';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { RootComponent } from './RootComponent';
import { restartFor } from './restart';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/device/connectivity', () => ({
  connectivity: { watch: () => () => {} },
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.useFakeTimers();

const { modalStore, userPersonaStore } = rootStores;
/**
 * Inside `act` and with async timers, so that promises settle and React has drawn before the next
 * line.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = (name: string, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
const inFront = () => navigationRef.getCurrentRoute()?.name;

async function start() {
  render(<RootComponent />);
  await pass(10);
}

/**
 * Grows at each fold and is never reset: for a width marked less than ten seconds ago `restartFor`
 * would return early, and `fold` would miss its error.
 */
let width = 360;

/** Ends the script. The storage goes on at once, as it does for the next one. */
async function fold() {
  width += 1;
  await act(async () => {
    await expect(restartFor(width)).rejects.toThrow('the test goes on');
  });
  await cleanupAsync();
  // Unmounting leaves the stores alive, unlike a real restart. With this cleared, the next start
  // has to take it from the mark.
  userPersonaStore.isSkipped = false;
}

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  jest.spyOn(backKey, 'listen').mockReturnValue(() => {});
  jest.spyOn(globalThis.expo, 'reloadAppAsync').mockRejectedValue(new Error('the test goes on'));
  await AsyncStorage.clear();
  await AsyncStorage.setItem('app', JSON.stringify({ isInstall: true, isGuided: true }));
  // Of the persona's questions.
  userPersonaStore.isSkipped = true;
  await start();
  open('Mall');
  open('Brand', { brandId: '1' });
  open('Details', { item: { id: '101' } });
});

afterEach(async () => {
  await cleanupAsync();
  jest.restoreAllMocks();
});

test('a visitor goes on where she was, once, and back leads the same way', async () => {
  await fold();
  await pass(3000);
  await start();
  await pass(3000);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ item: { id: '101' } });
  expect(modalStore.currentRoute).toBe('Details');
  for (const below of ['Brand', 'Mall']) {
    act(() => navigationRef.goBack());
    expect(inFront()).toBe(below);
  }

  // Only some six seconds after the fold, so age isn't the reason: the start before wrote the mark
  // back with just `width` and `at`, and handed its routes out once.
  await cleanupAsync();
  await start();
  expect(inFront()).toBe('Home');
});

// The second fold finds no navigator to ask, so the routes of the first mark are carried over into
// the new one.
test('folded again before anything is drawn, the app keeps her place', async () => {
  await fold();
  await fold();
  await start();
  expect(inFront()).toBe('Details');
});

// Each case fails another check of `readLastVisit`: 40,000 ms exceed the 30,000 allowed, customer
// 7 isn't the one in the mark, and two numbers with a space between are no JSON, which reads as an
// empty mark.
test.each<[string, () => unknown]>([
  ['she opens the app herself, later', () => pass(40_000)],
  ['another customer has signed in', () => session.restore('7')],
  [
    'the mark is of an earlier version',
    () => AsyncStorage.setItem('restartedFor', `360 ${Date.now()}`),
  ],
])('it starts as ever if %s', async (_, change) => {
  await fold();
  await change();
  await start();
  // A route's key begins with its name and a hyphen. The whole state is searched, since the screen
  // mustn't lie below the front one either.
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('Details-');
});
