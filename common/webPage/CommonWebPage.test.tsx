import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import CommonWebPage from './CommonWebPage';

jest.mock('react-native-webview', () => ({ WebView: 'NativeWebView' }));

const OWN = 'https://app.mivora.test';
const LOTTERY = `${OWN}/lottery_activity`;
const nativeView = () => screen.UNSAFE_queryByType('NativeWebView' as never)?.props;

/**
 * Both reports are needed, since an address joins the view's history only once it is no longer
 * loading. `canGoBack` is what the native view would say of its own history.
 */
function load(url: string, canGoBack: boolean) {
  for (const loading of [true, false])
    act(() => nativeView()?.onNavigationStateChange({ url, loading, canGoBack }));
}

function open(uri: string, params?: object) {
  const navigation = { addListener: () => () => {}, goBack: jest.fn() };
  const route = { name: 'WebPage', params: { uri, ...params } };
  const props = { navigation, route } as unknown as ComponentProps<typeof CommonWebPage>;
  render(<CommonWebPage {...props} />);
  // Read from the view rather than taken from `uri`, because the screen adds the app's version to
  // the address.
  const first: string = nativeView()?.source.uri;
  load(first, false);
  return { first, close: navigation.goBack };
}

function signIn(id: string, encryptCustomer: string) {
  act(() => session.begin());
  // While the session is being settled no view may exist; confirming it mounts a new one.
  expect(nativeView()).toBeUndefined();
  act(() => {
    Object.assign(rootStores.currentCustomerStore, { id, encryptCustomer });
    session.confirm(id);
  });
}

const pressBack = () => fireEvent.press(screen.getByRole('button', { name: '返回按钮' }));

// The stores are shared by the tests, so the customer of the previous one has to be removed.
beforeEach(() =>
  Object.assign(rootStores.currentCustomerStore, { id: null, encryptCustomer: null }),
);

test('who signs in on a later page stays there, with her way back, and the first learns who plays', () => {
  const { first, close } = open(LOTTERY);
  load(`${OWN}/rules`, true);
  signIn('1001', 'c0de');
  expect(nativeView()?.source.uri).toBe(`${OWN}/rules`);
  // The new view has no history of its own, so the way back must come from the addresses kept
  // before the sign-in.
  load(`${OWN}/rules`, false);

  pressBack();
  expect(nativeView()?.source.uri).toBe(`${first}&customer_id=c0de`);
  load(`${first}&customer_id=c0de`, false);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});

test.each([
  [LOTTERY, 'customer_id=c0de&'],
  [`${OWN}/article`, ''],
])('%s with other parameters stays as it is, and is still the first page', (uri, pair) => {
  const { first, close } = open(uri);
  load(`${first}&step=2`, true);
  signIn('1001', 'c0de');
  // For the lottery page the pair goes in right after the question mark; for the article the pair
  // is empty and the address stays unchanged.
  const named = `${first}&step=2`.replace('?', `?${pair}`);
  expect(nativeView()?.source.uri).toBe(named);
  load(named, false);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});

test('a lottery page behind another one learns who plays, and of the next customer too', () => {
  const { first } = open(`${OWN}/promo`);
  load(LOTTERY, true);
  // The second round must replace the first customer's code, not add another: the screen remembers
  // lottery addresses without the pair.
  for (const code of ['c0de', 'c1de']) {
    signIn(code, code);
    expect(nativeView()?.source.uri).toBe(`${LOTTERY}?customer_id=${code}`);
    load(`${LOTTERY}?customer_id=${code}`, false);
  }
  pressBack();
  expect(nativeView()?.source.uri).toBe(first);
});

test('a foreign page that asks for one of ours bears its own host until ours stands there', () => {
  open('https://shop.test/form', { isFromOutside: true });
  const say = (url: string) =>
    act(() =>
      nativeView()?.onMessage({
        nativeEvent: { url, data: '{"type":"title","title":"实名认证"}' },
      }),
    );
  say('https://shop.test');
  const ours = `${OWN}/slow`;
  // Asking for our page isn't enough to change the bar. The old page can still send a title, which
  // must not appear as ours, so the host stays until a message comes from our own origin.
  act(() => nativeView()?.onShouldStartLoadWithRequest({ url: ours }));
  load(ours, true);
  say('https://shop.test');
  expect(screen.getByRole('heading').props.children).toBe('shop.test');
  say(OWN);
  expect(screen.getByRole('heading').props.children).toBe('实名认证');
});
