import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { WebView } from './WebView';
import type { PageState, WebViewHandle } from './WebView.types';

jest.mock('react-native-webview', () => ({ WebView: 'NativeWebView' }));

const nativeView = () => screen.UNSAFE_queryByType('NativeWebView' as never);

// The caller refuses both addresses, but only the one that is no web address shows the failure
// message; the other just leaves the view out.
test.each([
  ['https://shop.test/kept-away', false],
  ['file:///data/app/storage', true],
])('%s never reaches the native view', (uri, isFailure) => {
  render(<WebView source={{ uri }} onShouldStartLoad={() => false} />);
  expect(nativeView()).toBeNull();
  expect(!!screen.queryByText('页面暂时无法打开')).toBe(isFailure);
});

test('what names plain http opens over https', () => {
  // The path ends in `http:` too, to show that only the leading scheme is changed.
  render(<WebView source={{ uri: 'http://shop.test/http:' }} />);
  expect(nativeView()?.props.source).toEqual({ uri: 'https://shop.test/http:' });
  // The scheme is recognised in capitals as well, and the plain load itself is refused.
  const link = { url: 'HTTP://shop.test/next', isTopFrame: true };
  expect(nativeView()?.props.onShouldStartLoadWithRequest(link)).toBe(false);
});

// Each row gives the request, whether it may load, and what the caller's check is asked, with
// undefined where it isn't consulted. A request without `isTopFrame` counts as one for the page
// itself.
test.each([
  [{ url: 'https://shop.test/frame', isTopFrame: false }, true, { isTopFrame: false }],
  [{ url: 'https://shop.test/android' }, true, { isTopFrame: true }],
  [{ url: 'about:blank', isTopFrame: false }, true, undefined],
  [{ url: 'intent://pay', isTopFrame: false }, false, undefined],
  [{ url: 'file:///data/app/storage', isTopFrame: true }, false, undefined],
])('a page asks for %j', (request, mayLoad, asked) => {
  const check = jest.fn((_request: object) => true);
  render(<WebView source={{ uri: 'https://shop.test' }} onShouldStartLoad={check} />);
  expect(nativeView()?.props.onShouldStartLoadWithRequest(request)).toBe(mayLoad);
  // The first call was for the address the view was rendered with, so the second belongs to this
  // request.
  expect(check.mock.calls[1]?.[0]).toEqual(asked && { url: request.url, ...asked });
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'after %s the page loads again to which she had gone on',
  (ending) => {
    render(<WebView source={{ uri: 'https://shop.test' }} />);
    const report = (name: string, event?: object) => act(() => nativeView()?.props[name](event));
    report('onNavigationStateChange', { url: 'https://shop.test/later', loading: true });
    // The blank page must not count as the latest, or the restart would load it instead of the
    // page that had only begun to load.
    report('onNavigationStateChange', { url: 'about:blank', loading: false });
    report(ending);
    expect(nativeView()?.props.source).toEqual({ uri: 'https://shop.test/later' });
  },
);

test('after a failed page she goes back to the one before, also once it has loaded', () => {
  const view = createRef<WebViewHandle>();
  let canGoBack = false;
  const onState = (state: PageState) => {
    canGoBack = state.canGoBack;
  };
  const shop = 'https://shop.test';
  render(<WebView ref={view} source={{ uri: shop }} onNavigationStateChange={onState} />);
  const props = () => nativeView()?.props ?? {};
  const load = (url: string, goesBack: boolean) => {
    for (const loading of [true, false])
      act(() => props().onNavigationStateChange({ url, loading, canGoBack: goesBack }));
  };
  const fail = (url: string) => {
    act(() => props().onNavigationStateChange({ url, loading: true, canGoBack: false }));
    // The error names the page before, not the one that failed, so the failed address can only be
    // known from the loading report above.
    act(() => props().onError({ nativeEvent: { url: shop, loading: false, canGoBack: false } }));
  };

  load(shop, false);
  load(`${shop}/2`, true);
  fail(`${shop}/3`);
  act(() => props().renderError().props.onRetry());
  expect(props().source.uri).toBe(`${shop}/3`);
  // The view that retries starts without a history, so it reports that it can't go back. The two
  // pages loaded before the failure must still be offered, newest first: /2, then the shop's first
  // page.
  load(`${shop}/3`, false);
  for (const address of [`${shop}/2`, shop]) {
    expect(canGoBack).toBe(true);
    act(() => view.current?.goBack());
    expect(props().source.uri).toBe(address);
    load(address, false);
  }
  expect(canGoBack).toBe(false);

  // This time she goes back without retrying: /4 never loaded, so a single step leads to the
  // shop's first page.
  fail(`${shop}/4`);
  expect(canGoBack).toBe(true);
  act(() => view.current?.goBack());
  expect(props().source.uri).toBe(shop);
});

test('a telephone number of a page is dialled', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebView source={{ uri: 'https://shop.test' }} />);
  const link = { url: 'tel:400-807-0088', isTopFrame: true };
  // The view must not load the number itself; it refuses the request and hands the link to the
  // system.
  expect(nativeView()?.props.onShouldStartLoadWithRequest(link)).toBe(false);
  expect(open).toHaveBeenCalledWith('tel:400-807-0088');
});
