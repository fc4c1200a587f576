import { render, screen } from '@testing-library/react-native';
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
