/*
 * Measures the work from a tap on a card's add button until the size panel is painted, seven times
 * over on one page. It runs unthrottled in `evenBrowser`, since `checkTaps` converts to a phone's
 * time.
 */
import type { Browser } from 'playwright-core';
import type { App } from '@/e2e/support/App';
import { checkTaps, measureTap } from './measureTap';
import { openSlowPhone } from './openSlowPhone';
import type { Served } from './serve';

const MOST_PANEL_MS = 60;
const TAPS = 7;

export async function benchSizePanel(_: Browser, { origin }: Served, evenBrowser: Browser) {
  const prepare = async (app: App) => {
    await app.startAs('member');
    await app.openRoute('JustInStock');
    await app.shown('product-card').first().waitFor();
  };
  const { page, close } = await openSlowPhone(evenBrowser, origin, prepare, 1);
  const addButtons = page.getByRole('button', { name: /加入衣箱$/ }).filter({ visible: true });

  const taps = [];
  for (let tap = 0; tap < TAPS; tap++) {
    await page.waitForTimeout(1000);
    // Goes round the first three buttons: 0, 1, 2, 0 and so on.
    taps.push(await measureTap(addButtons.nth(tap % 3), '[aria-label=选择尺码]'));
    await page.keyboard.press('Escape');
    // `measureTap` waits for the panel's label to appear. With the last panel still mounted, it
    // would see no change.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await close();
  checkTaps("From a card's add button to the size panel", taps, MOST_PANEL_MS);
}
