import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';

export const CARDS = '[data-testid=product-card]';

/** A member in front of a clothing list of 1,000 products, on a slow phone. */
export const openCatalogue = (browser: Browser, origin: string, slowdown?: number) =>
  openSlowPhone(
    browser,
    origin,
    async (app) => {
      await app.startAs('member', { catalogue: 'large' });
      await app.tap('tab', '选衣');
      await app.shown('product-card').first().waitFor();
    },
    slowdown,
  );
