/*
 * Times taps on filter chips in an open catalogue and holds them to a limit. One page serves for
 * all ten taps, five categories each put on and taken off.
 */
import type { Browser } from 'playwright-core';
import { checkTaps, measureTap } from './measureTap';
import { CARDS, openCatalogue } from './openCatalogue';
import type { Served } from './serve';

const MOST_FILTER_MS = 146;

const CATEGORIES = ['衬衣', '半裙', '外套', '裤子', '毛衫'];

async function measureFilters(browser: Browser, origin: string) {
  const { page, close } = await openCatalogue(browser, origin, 1);

  const taps = [];
  for (const name of CATEGORIES) {
    // On, and off again.
    for (let tap = 0; tap < 2; tap++) {
      // Not in step with the labels that cycle on the cards.
      await page.waitForTimeout(1500 + 300 * taps.length);
      // The pause before it grows with `taps.length`, from 1,500 ms at the first tap to 4,200 at
      // the tenth.
      taps.push(await measureTap(page.getByRole('button', { name, exact: true }), CARDS));
    }
  }
  await close();
  return taps;
}

export async function benchFilter(_: Browser, app: Served, evenBrowser: Browser) {
  const taps = await measureFilters(evenBrowser, app.origin);
  checkTaps('From a filter chip to the new first row', taps, MOST_FILTER_MS);
}
