/*
 * Measures scrolling through a closet of 1,000 wishes on a slowed phone. The first product card
 * has to be there before measuring starts, so the opening isn't counted.
 */
import type { Browser } from 'playwright-core';
import { measureScrolling } from './benchScroll';
import { openSlowPhone } from './openSlowPhone';
import type { Served } from './serve';

export async function benchCloset(browser: Browser, { origin }: Served) {
  const phone = await openSlowPhone(browser, origin, async (app) => {
    await app.startAs('member', { closet: 1000 });
    await app.openRoute('Closet');
    await app.shown('product-card').first().waitFor();
  });
  await measureScrolling('1,000 wishes', phone, 'queryClosetProducts');
}
