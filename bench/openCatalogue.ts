import type { Browser } from 'playwright-core';
import { App } from '@/e2e/support/App';
import { PHONE } from '@/e2e/support/launchBrowser';
import { CPU_SLOWDOWN } from './timeToFirstTab';

export const CARDS = '[data-testid=product-card]';

/** A member in front of a clothing list of 1,000 products, on a slow phone. */
export async function openCatalogue(browser: Browser, origin: string) {
  const context = await browser.newContext({ ...PHONE, baseURL: origin });
  const page = await context.newPage();
  // The TypeScript runner wraps named functions in a helper that the page doesn't have.
  await page.addInitScript('window.__name = (wrapped) => wrapped');

  const app = new App(page);
  await app.startAs('member', { catalogue: 'large' });
  await app.tap('tab', '选衣');
  await page.locator(CARDS).first().waitFor();
  await app.allAnswered();

  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  return { page, devTools, close: () => context.close() };
}
