// What differs between the phones, and the timing that a browser can't measure.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalHost } from '@/app/layers/ModalHost';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { backKey } from '@/platform/device/backKey';
import { connectivity } from '@/platform/device/connectivity';
import { device } from '@/platform/device/device';
import { oneClickSignIn } from '@/platform/sdk/oneClickSignIn';
import { rootStores } from '@/stores';
import GuideContainer from './GuideContainer';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.useFakeTimers();

const { appStore, currentCustomerStore, modalStore } = rootStores;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const watchers = new Set<(isConnected: boolean) => void>();

function showGuide({ hasAgreed = true } = {}) {
  appStore.userAgreementAccepted = hasAgreed;
  render(
    <>
      <GuideContainer {...({} as ScreenProps<'Guide'>)} />
      <ModalHost />
    </>,
  );
}

beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.spyOn(connectivity, 'watch').mockImplementation((listener) => {
    watchers.add(listener);
    return () => watchers.delete(listener);
  });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('declining on %s closes the app %i times', (os, times) => {
  jest.replaceProperty(device, 'os', os);
  const exitApp = jest.spyOn(backKey, 'exitApp').mockImplementation(() => {});
  showGuide({ hasAgreed: false });
  fireEvent.press(screen.getByText('拒绝'));
  expect(exitApp).toHaveBeenCalledTimes(times);
  expect(appStore.userAgreementAccepted).toBe(false);
});

test('on iOS the one-click SDK starts with the first connection, once', () => {
  const initClient = jest.spyOn(oneClickSignIn, 'initClient').mockResolvedValue(null);
  showGuide();
  const starts = [false, true, false, true].map((isConnected) => {
    for (const tell of watchers) tell(isConnected);
    return initClient.mock.calls.length;
  });
  expect(starts).toEqual([0, 1, 1, 1]);
});

test('only the first tap waits for one-click sign-in, for two seconds', async () => {
  showGuide();
  fireEvent.press(screen.getByText('已有账号，立即登入'));
  await pass(1999);
  expect([modalStore.modalVisible, currentCustomerStore.loginModalVisible]).toEqual([true, false]);
  await pass(1);
  expect([modalStore.modalVisible, currentCustomerStore.loginModalVisible]).toEqual([false, true]);

  act(() => currentCustomerStore.setVerificationCodeModalVisible(false));
  fireEvent.press(screen.getByText('已有账号，立即登入'));
  await pass(0);
  expect(currentCustomerStore.loginModalVisible).toBe(true);
});
