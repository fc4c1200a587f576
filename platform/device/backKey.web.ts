import type { BackKey } from './backKey.types';

/** Newest first. Replaced, never changed: handlers come and go in the middle of a round. */
let entries: { handler: () => boolean }[] = [];
let isWatching = false;

function press() {
  entries.some((entry) => entries.includes(entry) && entry.handler());
}

function onKeyDown(event: KeyboardEvent) {
  // While Chinese is being typed, Escape belongs to the input method.
  if (event.key === 'Escape' && !event.isComposing && !event.repeat) press();
}

/** Keeps a history entry for Back to use up, so that it doesn't leave the page. */
function keepSpareEntry() {
  if (!window.history.state?.isSpare) window.history.pushState({ isSpare: true }, '');
}

function watchBrowser() {
  keepSpareEntry();
  window.addEventListener('popstate', () => {
    if (window.history.state?.isSpare) return;
    keepSpareEntry();
    press();
  });
  // Text inputs stop key events from bubbling, hence the capture phase.
  window.addEventListener('keydown', onKeyDown, true);
  // In the phone frame the keys go to the outer page until the app is clicked, or after a click
  // beside it. `frameElement` is null in a foreign page.
  const outerPage = window.frameElement?.ownerDocument;
  if (!outerPage) return;
  outerPage.addEventListener('keydown', onKeyDown, true);
  window.addEventListener('pagehide', (event) => {
    if (!event.persisted) outerPage.removeEventListener('keydown', onKeyDown, true);
  });
}

export const backKey: BackKey = {
  listen(handler) {
    if (!isWatching && typeof window !== 'undefined') {
      isWatching = true;
      watchBrowser();
    }
    const entry = { handler };
    entries = [entry, ...entries];
    return () => {
      entries = entries.filter((other) => other !== entry);
    };
  },
  exitApp() {},
};
