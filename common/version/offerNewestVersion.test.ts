/*
 * Puts a version document and the time of the last offer into the stores, lets the offer wait its
 * turn on Home, and checks the popup and the stored time together, as one must not change without
 * the other.
 */
import { rootStores } from '@/stores';
import type { PlatformVersion } from '@/stores/app/AppStore';
import { offerNewestVersion } from './offerNewestVersion';

const { appStore, modalStore } = rootStores;
const newer = { version: '7.0.0' };

interface Case {
  android?: PlatformVersion;
  hoursSinceLast?: number;
}

jest.useFakeTimers();

test.each<[string, Case, boolean]>([
  ['a newer version', { android: newer }, true],
  ['the same version', { android: { version: '6.99.0' } }, false],
  ['a newer one for iOS only', {}, false],
  ['above the minimum', { android: { ...newer, min_version: '6.50.0' } }, false],
  ['below the minimum', { android: { ...newer, min_version: '7.0.0' } }, true],
  ['offered 47 hours ago', { android: newer, hoursSinceLast: 47 }, false],
  ['offered 49 hours ago', { android: newer, hoursSinceLast: 49 }, true],
  ['offered while the clock was far ahead', { android: newer, hoursSinceLast: -9000 }, true],
])('%s', async (_, { android, hoursSinceLast }, isOffered) => {
  // Negative hours put the last offer in the future, as after the clock was set back.
  const last = hoursSinceLast
    ? new Date(Date.now() - hoursSinceLast * 3_600_000).toISOString()
    : null;
  appStore.currentVersion = '6.99.0';
  appStore.versionData = { ios: newer, android };
  appStore.latestCheckVersionTime = last;
  // A popup left by the row before would lie over Home, and its visit would be used up: hiding it
  // and changing the route clears both.
  modalStore.hide();
  modalStore.currentRoute = null;
  modalStore.currentRoute = 'Home';

  const callOff = offerNewestVersion();
  // More than the 1400 ms of rest that a popup needs.
  await jest.advanceTimersByTimeAsync(2000);
  callOff();

  expect(modalStore.modalVisible).toBe(isOffered);
  expect(appStore.latestCheckVersionTime !== last).toBe(isOffered);
});
