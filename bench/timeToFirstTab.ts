import type { Browser } from 'playwright-core';
import { PHONE } from '@/e2e/support/launchBrowser';

export const CPU_SLOWDOWN = 4;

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
export async function timeToFirstTab(browser: Browser, origin: string): Promise<number> {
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
