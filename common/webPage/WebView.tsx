import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { settings } from '@/platform/settings';
import { isWebLink } from '../links/isWebLink';
import { LoadingLayer } from '../ui/layers/LoadingLayer';
import { dial } from './dial';
import { LostPage } from './LostPage';
import { PageHistory } from './PageHistory';
import type { PageState } from './WebView.types';
import { type CheckedWebViewProps, withFirstLoadCheck } from './withFirstLoadCheck';

/** What the library's own list keeps out, it hands to other apps. So every address comes to us. */
const EVERY_ORIGIN = ['*'];

/** Links still name plain http, which the app's shell refuses. The service itself may be local. */
const toSecure = (url: string) =>
  url.startsWith(settings.webOrigin) ? url : url.replace(/^http:/i, 'https:');

function PhoneWebView(props: CheckedWebViewProps) {
  const {
    ref,
    uri,
    wayBack: earlier = [],
    onShouldStartLoad,
    onNavigationStateChange,
    onMessage,
    onScroll,
    ...others
  } = props;
  const view = useRef<NativeWebView<object>>(null);
  const redirected = useRef('');
  const [history] = useState(() => new PageHistory(uri, earlier));
  const [start, setStart] = useState({ attempt: 0, address: uri });
  const startAt = (address: string) => setStart({ attempt: start.attempt + 1, address });
  const startAgain = () => startAt(history.startAgain());
  const goTo = (url: string) =>
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(toSecure(url))}; true;`);

  function report(state: Pick<PageState, 'url' | 'title' | 'loading'>) {
    const { canGoBack, wayBack } = history;
    onNavigationStateChange?.({ ...state, canGoBack, wayBack });
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      const address = history.goBack();
      if (address) startAt(address);
      else view.current?.goBack();
    },
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  return (
    <NativeWebView<object>
      {...others}
      key={start.attempt}
      ref={view}
      source={{ uri: toSecure(start.address) }}
      // Else an iPhone's pages take a signed-in customer for a visitor.
      sharedCookiesEnabled
      originWhitelist={EVERY_ORIGIN}
      // Else an iPhone's page stops as soon as her finger has left. By its name, "normal", it ends the app on
      // Android.
      decelerationRate={0.998}
      startInLoadingState
      renderLoading={() => <LoadingLayer />}
      // After a failed load iOS has no page to reload, or the one before.
      renderError={() => <LostPage url={toSecure(history.latest)} onRetry={startAgain} />}
      // The system ends a page's process when memory is short, which leaves the view blank.
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      // Android leaves `isTopFrame` out.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
        // Pages build frames of their own from "about:blank".
        if (!isWebLink(url)) return !dial(url) && !isTopFrame && url.startsWith('about:');
        if (isTopFrame && url !== toSecure(url)) {
          // A server whose https page leads back to this one has none: then the load fails.
          if (redirected.current === url) return true;
          redirected.current = url;
          goTo(url);
          return false;
        }
        return onShouldStartLoad?.({ url, isTopFrame }) ?? true;
      }}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (isWebLink(targetUrl)) goTo(targetUrl);
      }}
      onNavigationStateChange={(state) => {
        history.onPageState(state);
        report(state);
      }}
      onError={({ nativeEvent }) => {
        history.lose();
        report({ ...nativeEvent, url: history.latest });
      }}
      onLoad={() => {
        redirected.current = '';
      }}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url))}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) =>
        onScroll?.({
          bottom: contentOffset.y + layoutMeasurement.height,
          contentHeight: contentSize.height,
        })
      }
    />
  );
}

export const WebView = withFirstLoadCheck(PhoneWebView);
