import type { Browser } from 'playwright-core';
import { App } from '@/e2e/support/App';
import { PHONE } from '@/e2e/support/launchBrowser';

export const CPU_SLOWDOWN = 4;

/** Lets `prepare` start the app and walk to the measured screen, then slows the CPU. */
export async function openSlowPhone(
  browser: Browser,
  origin: string,
  prepare: (app: App) => Promise<void>,
  slowdown = CPU_SLOWDOWN,
) {
  const context = await browser.newContext({ ...PHONE, baseURL: origin });
  const page = await context.newPage();
  // The TypeScript runner wraps named functions in a helper that the page doesn't have.
  await page.addInitScript('window.__name = (wrapped) => wrapped');

  const app = new App(page);
  await prepare(app);
  await app.allAnswered();

  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { app, page, devTools, close: () => context.close() };
}
