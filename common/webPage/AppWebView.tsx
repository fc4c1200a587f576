import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { allowToStartLoad } from '../links/deeplinkRouter';
import type { LinkRequest } from '../links/Link';
import { getPageScripts, PAUSE_MEDIA } from './getPageScripts';
import { WebView } from './WebView';
import type { LoadRequest, PageState, WebViewHandle, WebViewProps } from './WebView.types';

export interface AppWebViewHandle {
  goBack(): void;
  /** Runs the scripts for that address in the current page. */
  injectScripts(address: string): void;
  /** Its films and sounds: a covered page would play on. */
  pauseMedia(): void;
}

interface Props
  extends Omit<WebViewProps, 'ref' | 'onShouldStartLoad'>,
    Partial<Pick<LinkRequest, 'navigation' | 'route' | 'useReplace'>> {
  ref?: Ref<AppWebViewHandle>;
  disableIntercept?: boolean;
  actions?: readonly string[] | null;
  /** Gets each address that is let load as the page. */
  getWebviewUrl?(url: string): void;
  updateCurrentTitle?(title: string): void;
}

/** The web view with our scripts. Given a `navigation`, links that name a screen open it. */
export function AppWebView({
  ref,
  navigation,
  route,
  useReplace,
  disableIntercept,
  actions,
  getWebviewUrl,
  updateCurrentTitle,
  onNavigationStateChange,
  ...props
}: Props) {
  const view = useRef<WebViewHandle>(null);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    injectScripts: (address) => view.current?.injectJavaScript(getPageScripts(address, actions)),
    pauseMedia: () => view.current?.injectJavaScript(PAUSE_MEDIA),
  }));

  function checkAddress({ url, isTopFrame }: LoadRequest) {
    if (navigation && !allowToStartLoad({ url, navigation, route, useReplace })) return false;
    if (isTopFrame) getWebviewUrl?.(url);
    return true;
  }

  function onPageState(state: PageState) {
    // A page without a title reports its address in that place.
    if (state.title && !state.title.startsWith('http')) updateCurrentTitle?.(state.title);
    onNavigationStateChange?.(state);
  }

  return (
    <WebView
      ref={view}
      mixedContentMode="never"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      domStorageEnabled
      userAgent={`Mivora/1.0${Platform.OS}/${Platform.Version}`}
      injectedJavaScript={getPageScripts(props.source.uri ?? '', actions)}
      onShouldStartLoad={disableIntercept ? undefined : checkAddress}
      onNavigationStateChange={onPageState}
      {...props}
    />
  );
}
