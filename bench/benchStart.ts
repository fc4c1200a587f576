import path from 'node:path';
import type { Browser } from 'playwright-core';
import { PHONE } from '@/e2e/support/launchBrowser';
import { CPU_SLOWDOWN } from './openSlowPhone';
import { check, median, megabytes, milliseconds, printLine } from './report';
import { type Served, serve } from './serve';

const ROUNDS = 7;
/** Of the app's start to that of an empty app on the same libraries. */
const HIGHEST_RATIO = 1.3;

// Text, because the TypeScript runner adds helpers to functions that the page doesn't have.
const WATCH_FOR_TAB = `
  localStorage.app = '{"isInstall":true,"isGuided":true,"userAgreementAccepted":true}';
  window.firstTab = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role=tab]')) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now()));
    }).observe(document, { childList: true, subtree: true });
  });`;

/** Milliseconds from asking for the page to the frame that shows the tabs, with nothing cached. */
async function timeToFirstTab(browser: Browser, origin: string): Promise<number> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(WATCH_FOR_TAB);

  await page.goto(origin, { waitUntil: 'commit' });
  const time = await page.evaluate<number>('window.firstTab');
  await context.close();
  return time;
}

export async function benchStart(browser: Browser, app: Served) {
  const empty = await serve('empty app', path.join(__dirname, 'empty-app'));
  // In turns, so that a busy moment of the machine hits both alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { origin, times } of [app, empty]) times.push(await timeToFirstTab(browser, origin));
  }
  await empty.service.close();

  console.log(`\nTo the first tab, median of ${ROUNDS}:`);
  for (const { name, times, bytes } of [app, empty]) {
    printLine(name, milliseconds(median(times)), `script ${megabytes(bytes)}`);
  }
  check('ratio', median(app.times) / median(empty.times), HIGHEST_RATIO, (ratio) =>
    ratio.toFixed(2),
  );
}
