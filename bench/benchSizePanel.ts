import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import type { Served } from './serve';
import { reportTaps, timeTap } from './timeTap';

const MOST_PANEL_MS = 150;
const TAPS = 7;

export async function benchSizePanel(browser: Browser, { origin }: Served) {
  const { page, close } = await openSlowPhone(browser, origin, async (app) => {
    await app.startAs('member');
    await app.openRoute('JustInStock');
    await app.shown('product-card').first().waitFor();
  });
  const addButtons = page.getByRole('button', { name: /加入衣箱$/ }).filter({ visible: true });

  const taps = [];
  for (let tap = 0; tap < TAPS; tap++) {
    await page.waitForTimeout(1000);
    taps.push(await timeTap(addButtons.nth(tap % 3), '[aria-label=选择尺码]'));
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await close();
  reportTaps("From a card's add button to the size panel", taps, MOST_PANEL_MS);
}
