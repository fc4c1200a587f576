import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import CommonWebPage from './CommonWebPage';

jest.mock('react-native-webview', () => ({ WebView: 'NativeWebView' }));

const OWN = 'https://app.mivora.test';
const nativeView = () => screen.UNSAFE_queryByType('NativeWebView' as never)?.props;

function load(url: string, canGoBack: boolean) {
  for (const loading of [true, false])
    act(() => nativeView()?.onNavigationStateChange({ url, loading, canGoBack }));
}

test('who signs in on a later page stays there, with her way back, and the first learns who plays', () => {
  const navigation = { addListener: () => () => {}, goBack: jest.fn() };
  const route = { name: 'WebPage', params: { uri: `${OWN}/lottery_activity` } };
  const props = { navigation, route } as unknown as ComponentProps<typeof CommonWebPage>;
  render(<CommonWebPage {...props} />);
  const first = nativeView()?.source.uri;
  load(first, false);
  load(`${OWN}/rules`, true);

  act(() => session.begin());
  expect(nativeView()).toBeUndefined();
  act(() => {
    Object.assign(rootStores.currentCustomerStore, { id: '1001', encryptCustomer: 'c0de' });
    session.confirm('1001');
  });
  expect(nativeView()?.source.uri).toBe(`${OWN}/rules`);
  load(`${OWN}/rules`, false);

  const back = screen.getByRole('button', { name: '返回按钮' });
  fireEvent.press(back);
  expect(nativeView()?.source.uri).toBe(`${first}&customer_id=c0de`);
  load(`${first}&customer_id=c0de`, false);
  fireEvent.press(back);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
