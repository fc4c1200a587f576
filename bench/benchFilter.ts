import type { Browser } from 'playwright-core';
import { CARDS, openCatalogue } from './openCatalogue';
import type { Served } from './serve';
import { reportTaps, timeTap } from './timeTap';

const MOST_FILTER_MS = 150;

const CATEGORIES = ['衬衣', '半裙', '外套', '裤子', '毛衫'];

/** For each of some chips: from the tap to the frame with the new first row, and the service's part. */
async function timeToFilter(browser: Browser, origin: string) {
  const { page, close } = await openCatalogue(browser, origin);

  const times = [];
  for (const name of CATEGORIES) {
    // On, and off again.
    for (let tap = 0; tap < 2; tap++) {
      // Not in step with the labels that cycle on the cards.
      await page.waitForTimeout(1500 + 300 * times.length);
      times.push(await timeTap(page.getByRole('button', { name, exact: true }), CARDS));
    }
  }
  await close();
  return times;
}

export async function benchFilter(browser: Browser, app: Served) {
  const taps = await timeToFilter(browser, app.origin);
  reportTaps('From a filter chip to the new first row', taps, MOST_FILTER_MS);
}
