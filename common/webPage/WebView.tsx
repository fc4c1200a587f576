import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isWebLink } from '../links/isWebLink';
import { LoadingLayer } from '../ui/layers/LoadingLayer';
import { PageFailure } from '../ui/layers/PageFailure';
import { type CheckedWebViewProps, withFirstLoadCheck } from './withFirstLoadCheck';

/** What the library's own list keeps out, it hands to other apps. So every address comes to us. */
const EVERY_ORIGIN = ['*'];

function PhoneWebView(props: CheckedWebViewProps) {
  const { ref, uri, onShouldStartLoad, onMessage, onScroll, ...others } = props;
  const view = useRef<NativeWebView>(null);
  const [attempt, setAttempt] = useState(0);
  const startAgain = () => setAttempt(attempt + 1);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  return (
    <NativeWebView
      {...others}
      key={attempt}
      ref={view}
      source={{ uri }}
      originWhitelist={EVERY_ORIGIN}
      startInLoadingState
      renderLoading={() => <LoadingLayer />}
      // After a failed first load iOS has no page to reload.
      renderError={() => <PageFailure onRetry={startAgain} />}
      // The system ends a page's process when memory is short, which leaves the view blank.
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      // Android leaves `isTopFrame` out.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
        // Pages build frames of their own from "about:blank".
        if (!isWebLink(url)) return !isTopFrame && url.startsWith('about:');
        return onShouldStartLoad?.({ url, isTopFrame }) ?? true;
      }}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (!isWebLink(targetUrl)) return;
        view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}; true;`);
      }}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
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
