import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LoadRequest {
  url: string;
  /** False for a frame that the page embeds. */
  isTopFrame: boolean;
}

export interface PageState {
  url: string;
  /** May be the address, or empty, while the page has no title. */
  title: string;
  loading: boolean;
  canGoBack: boolean;
  /** The addresses before this one, oldest first. A view made anew can start with them. */
  wayBack: string[];
}

export interface PageScroll {
  /** The offset plus the visible height. */
  bottom: number;
  contentHeight: number;
}

export interface WebViewHandle {
  goBack(): void;
  injectJavaScript(script: string): void;
}

/** Fills its parent. Loads http and https addresses only: any other `source` fails to load. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Another address starts afresh, without the history of the last. */
  source: { uri?: string | null; wayBack?: string[] };
  style?: StyleProp<ViewStyle>;
  /** Runs in each page once it has loaded. */
  injectedJavaScript?: string;
  /** Asked before every load, the first included. False keeps the address away. */
  onShouldStartLoad?(request: LoadRequest): boolean;
  onNavigationStateChange?(state: PageState): void;
  /** Whether the page loaded or failed. */
  onLoadEnd?(): void;
  /**
   * Gets what a script of the page hands to `ReactNativeWebView.postMessage`. `url` is the page's own, also
   * while another one loads. Android names only its origin.
   */
  onMessage?(text: string, url: string): void;
  onScroll?(scroll: PageScroll): void;

  // A browser decides these by itself.
  userAgent?: string;
  domStorageEnabled?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  /** Else an iPhone's films take over the screen. */
  allowsInlineMediaPlayback?: boolean;
  /** Else Android's films can't fill it. */
  allowsFullscreenVideo?: boolean;
  mixedContentMode?: 'never' | 'always' | 'compatibility';
}
