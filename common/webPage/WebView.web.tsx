import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { isWebLink } from '../links/isWebLink';
import { LoadingLayer } from '../ui/layers/LoadingLayer';
import { PageFailure } from '../ui/layers/PageFailure';
import { dial } from './dial';
import { isReachable, LostPage } from './LostPage';
import { watchFramedPage } from './watchFramedPage';
import { type CheckedWebViewProps, withFirstLoadCheck } from './withFirstLoadCheck';

/** Without top navigation and popups: no page can take the app's window or open another. */
const SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-modals';
const APP_PATHS = ['/', '/index.html', '/frame.html'];

/** One load. Each has a new iframe, as only a frame's first address stays out of the tab's history. */
interface Visit {
  key: number;
  url: string;
  /** The addresses to go back to, oldest first. */
  earlier: string[];
  status: 'loading' | 'shown' | 'failed' | 'unfit';
}

/** The app's own page would start a second app on the same storage. */
function isFitToFrame(url: string) {
  if (!URL.canParse(url)) return false;
  const { origin, pathname } = new URL(url);
  return origin !== window.location.origin || !APP_PATHS.includes(pathname);
}

/** A frame hides a failed load as it hides a foreign page; only a request tells them apart. */
const isForeignPage = async (url: string) =>
  new URL(url).origin !== window.location.origin && isReachable(url);

const newVisit = (key: number, url: string, earlier: string[]): Visit => ({
  key,
  // As a phone's view names it: a foreign page can't tell its address here.
  url: URL.canParse(url) ? new URL(url).href : url,
  earlier,
  status: isFitToFrame(url) ? 'loading' : 'unfit',
});

/** An iframe. Pages of the app's origin get all of a web view; foreign ones only load. */
function BrowserWebView(props: CheckedWebViewProps) {
  const [visit, setVisit] = useState(() => newVisit(0, props.uri, props.wayBack ?? []));
  const { key, url, earlier, status } = visit;
  const frame = useRef<HTMLIFrameElement>(null);
  // The page's listeners outlive a drawing.
  const host = useRef(props);
  useLayoutEffect(() => {
    host.current = props;
  });

  /** Null while the frame holds a foreign page. */
  const ownPage = () => frame.current?.contentDocument?.defaultView;
  const mayLoad = (address: string) =>
    !dial(address) &&
    isWebLink(address) &&
    (host.current.onShouldStartLoad?.({ url: address, isTopFrame: true }) ?? true);

  function open(address: string, history: string[]) {
    if (mayLoad(address)) setVisit(newVisit(key + 1, address, history));
  }

  function goBack() {
    const previous = earlier.at(-1);
    if (previous) open(previous, earlier.slice(0, -1));
  }

  function injectJavaScript(script: string) {
    ownPage()?.eval(script);
  }

  function report() {
    const page = ownPage();
    host.current.onNavigationStateChange?.({
      url: page?.location.href ?? url,
      title: page?.document.title ?? '',
      loading: false,
      canGoBack: earlier.length > 0,
      wayBack: earlier,
    });
  }

  function finish(outcome: Visit['status']) {
    setVisit((current) => (current.key === key ? { ...current, status: outcome } : current));
    report();
    host.current.onLoadEnd?.();
  }

  async function onLoad() {
    const loaded = frame.current;
    const page = ownPage();
    if (!page) {
      const outcome = (await isForeignPage(url)) ? 'shown' : 'failed';
      return frame.current === loaded ? finish(outcome) : undefined;
    }

    // A redirect shows only once it has happened.
    const { href } = page.location;
    if (!isFitToFrame(href)) return finish('unfit');
    if (href !== new URL(url).href && !mayLoad(href)) {
      return earlier.length > 0 ? goBack() : finish('unfit');
    }

    watchFramedPage(page, {
      onLeave: (next, isReplacing) =>
        open(next, isReplacing ? earlier : [...earlier, page.location.href]),
      onMove: report,
      onMessage: (text) => host.current.onMessage?.(text, page.location.href),
      onScroll: (scroll) => host.current.onScroll?.(scroll),
    });
    injectJavaScript(host.current.injectedJavaScript ?? '');
    finish('shown');
  }

  useImperativeHandle(props.ref, () => ({ goBack, injectJavaScript }));

  // Once for each visit, as it starts.
  useLayoutEffect(() => {
    const canGoBack = earlier.length > 0;
    if (status === 'unfit') finish(status);
    else {
      const state = { url, title: '', loading: true, canGoBack, wayBack: earlier };
      host.current.onNavigationStateChange?.(state);
    }
  }, [key]);

  if (status === 'unfit') return <PageFailure />;
  if (status === 'failed') return <LostPage url={url} onRetry={() => open(url, earlier)} />;
  return (
    <>
      <iframe
        key={key}
        ref={frame}
        title="网页"
        src={url}
        sandbox={SANDBOX}
        style={fill}
        onLoad={onLoad}
      />
      {status === 'loading' && <LoadingLayer />}
    </>
  );
}

export const WebView = withFirstLoadCheck(BrowserWebView);

const fill = { width: '100%', height: '100%', border: 0 };
