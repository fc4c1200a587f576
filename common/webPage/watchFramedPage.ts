import type { PageScroll } from './WebView.types';

interface FramedPageEvents {
  /** The page wants to leave for this address, and has been held back. */
  onLeave(url: string, isReplacing: boolean): void;
  /** Its address changed without a load. */
  onMove(): void;
  onMessage(text: string): void;
  onScroll(scroll: PageScroll): void;
}

const withoutHash = (url: string) => url.split('#')[0];

/**
 * Makes a page of our own origin in an iframe behave as in a phone's web view. A frame shares the
 * tab's history, where Back belongs to the app: so the page never gets to add an entry.
 */
export function watchFramedPage(page: Window, events: FramedPageEvents) {
  const { document, history, location } = page;

  function goTo(url: string, isReplacing: boolean) {
    const isJump = url.includes('#') && withoutHash(url) === withoutHash(location.href);
    if (isJump) location.replace(url);
    else events.onLeave(url, isReplacing);
  }

  Object.assign(page, {
    ReactNativeWebView: { postMessage: (text: unknown) => events.onMessage(String(text)) },
    open: (url: string) => goTo(new URL(url, location.href).href, false),
  });
  history.pushState = history.replaceState;
  document.documentElement.style.scrollbarWidth = 'none';

  page.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.<HTMLAnchorElement>('a[href]');
    if (!link || event.defaultPrevented || link.protocol === 'javascript:') return;
    event.preventDefault();
    goTo(String(link.href), false);
  });

  // What scripts do to `location`. Older browsers don't tell, and the check follows the load.
  page.navigation?.addEventListener('navigate', (event) => {
    const { navigationType, destination, formData } = event;
    const isReplacing = navigationType === 'replace';
    const isLeaving = navigationType === 'push' || (isReplacing && !destination.sameDocument);
    if (!isLeaving || formData) return;
    event.preventDefault();
    goTo(destination.url, isReplacing);
  });
  page.navigation?.addEventListener('currententrychange', events.onMove);

  page.addEventListener('scroll', () => {
    // A covered screen has no height.
    if (!page.innerHeight) return;
    const contentHeight = document.documentElement.scrollHeight;
    events.onScroll({ bottom: page.scrollY + page.innerHeight, contentHeight });
  });

  // Escape is the app's back key, also after a click into the page.
  page.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') window.dispatchEvent(new KeyboardEvent('keydown', event));
  });
}
