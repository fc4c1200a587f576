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

/** Enough for quick swipes in a row. */
const SPARE_ENTRIES = 5;

const currentEntry = (): number => window.history.state?.spareEntry ?? 0;

/**
 * Back may use up some history entries of the page, and each time returns to the last of them. New
 * ones wouldn't do: browsers skip those that a page adds without a tap, and she would leave the app.
 */
function watchHistory() {
  while (currentEntry() < SPARE_ENTRIES) {
    window.history.pushState({ spareEntry: currentEntry() + 1 }, '');
  }
  let entry = SPARE_ENTRIES;
  window.addEventListener('popstate', () => {
    const isBack = currentEntry() < entry;
    entry = currentEntry();
    if (entry < SPARE_ENTRIES) window.history.go(SPARE_ENTRIES - entry);
    if (isBack) press();
  });
}

function watchBrowser() {
  watchHistory();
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
