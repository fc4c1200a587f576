import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from './WebView';

jest.mock('react-native-webview', () => ({ WebView: 'NativeWebView' }));

const nativeView = () => screen.UNSAFE_queryByType('NativeWebView' as never);

test.each([
  ['https://shop.test/kept-away', false],
  ['file:///data/app/storage', true],
])('%s never reaches the native view', (uri, isFailure) => {
  render(<WebView source={{ uri }} onShouldStartLoad={() => false} />);
  expect(nativeView()).toBeNull();
  expect(!!screen.queryByText('页面暂时无法打开')).toBe(isFailure);
});

test('what names plain http opens over https', () => {
  render(<WebView source={{ uri: 'http://shop.test/http:' }} />);
  expect(nativeView()?.props.source).toEqual({ uri: 'https://shop.test/http:' });
  const link = { url: 'HTTP://shop.test/next', isTopFrame: true };
  expect(nativeView()?.props.onShouldStartLoadWithRequest(link)).toBe(false);
});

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
  expect(check.mock.calls[1]?.[0]).toEqual(asked && { url: request.url, ...asked });
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'after %s the page loads again to which she had gone on',
  (ending) => {
    render(<WebView source={{ uri: 'https://shop.test' }} />);
    const report = (name: string, event?: object) => act(() => nativeView()?.props[name](event));
    report('onNavigationStateChange', { url: 'https://shop.test/later', loading: true });
    report('onNavigationStateChange', { url: 'about:blank', loading: false });
    report(ending);
    expect(nativeView()?.props.source).toEqual({ uri: 'https://shop.test/later' });
  },
);

test('a telephone number of a page is dialled', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebView source={{ uri: 'https://shop.test' }} />);
  const link = { url: 'tel:400-807-0088', isTopFrame: true };
  expect(nativeView()?.props.onShouldStartLoadWithRequest(link)).toBe(false);
  expect(open).toHaveBeenCalledWith('tel:400-807-0088');
});
