// What differs between the phones, and the timing that a browser can't measure.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalHost } from '@/app/layers/ModalHost';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { backKey } from '@/platform/device/backKey';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import GuideContainer from './GuideContainer';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// The guide is rendered without a navigator, which the real focus hooks need. Here it always has
// the focus.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.useFakeTimers();

const { appStore, currentCustomerStore, modalStore } = rootStores;
/**
 * The async variant also lets promises settle, so `pass(0)` finishes what is due without moving
 * the clock.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function showGuide({ hasAgreed = true } = {}) {
  // Set before rendering, so that the first drawing already sees it.
  appStore.userAgreementAccepted = hasAgreed;
  render(
    <>
      <GuideContainer {...({} as ScreenProps<'Guide'>)} />
      <ModalHost />
    </>,
  );
}

beforeEach(() => {
  // Requests stay open for good: no answer or failure can change the screen during a test.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
});
// Also puts back the replaced `device.os`.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('declining on %s closes the app %i times', (os, times) => {
  jest.replaceProperty(device, 'os', os);
  // Stubbed, so that the call is only counted.
  const exitApp = jest.spyOn(backKey, 'exitApp').mockImplementation(() => {});
  showGuide({ hasAgreed: false });
  fireEvent.press(screen.getByText('拒绝'));
  expect(exitApp).toHaveBeenCalledTimes(times);
  expect(appStore.userAgreementAccepted).toBe(false);
});

test('one-click sign-in opens as soon as it is ready', async () => {
  showGuide();
  fireEvent.press(screen.getByText('已有账号，立即登入'));
  // Well within the two seconds of waiting, so what opens the sign-in below is the flag and not
  // the end of the wait.
  await pass(700);
  expect(currentCustomerStore.loginModalVisible).toBe(false);
  act(() => {
    appStore.isPreLoginSuccess = true;
  });
  await pass(0);
  expect([modalStore.modalVisible, currentCustomerStore.loginModalVisible]).toEqual([false, true]);
  // The stores are shared by all tests here: left ready, the flag would spoil the next one, which
  // needs the wait to run out.
  act(() => {
    appStore.isPreLoginSuccess = false;
    currentCustomerStore.setVerificationCodeModalVisible(false);
  });
});

test('only the first tap waits for one-click sign-in, for two seconds', async () => {
  showGuide();
  fireEvent.press(screen.getByText('已有账号，立即登入'));
  // One millisecond short of the limit the modal still stands; the next one brings the sign-in in
  // its place.
  await pass(1999);
  expect([modalStore.modalVisible, currentCustomerStore.loginModalVisible]).toEqual([true, false]);
  await pass(1);
  expect([modalStore.modalVisible, currentCustomerStore.loginModalVisible]).toEqual([false, true]);

  act(() => currentCustomerStore.setVerificationCodeModalVisible(false));
  fireEvent.press(screen.getByText('已有账号，立即登入'));
  // No time passes after the second tap, so a new wait would fail the test.
  await pass(0);
  expect(currentCustomerStore.loginModalVisible).toBe(true);
});
