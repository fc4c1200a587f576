import path from 'node:path';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import { createService } from '@/service/createService';
import type { Line } from '@/service/types';
import { App, PATIENCE_MS } from './App';
import { launchBrowser, PHONE } from './launchBrowser';

/** Its answers overtake each other in another way in each run; with this seed as they did then. */
export const line: Line = {
  least: 0,
  most: 150,
  seed: process.env.LINE_SEED ?? String(Math.floor(Math.random() * 1e6)),
};

/**
 * Gives a test file its own service and browser, so that files run side by side. The app is the
 * last export (`node scripts/exportApp.js web`).
 *
 * Returns a function that hands out a new phone, with a fresh service state.
 */
export function phones() {
  const service = createService({ appDir: path.join(__dirname, '../../dist/web') });
  let browser: Browser;
  let baseURL: string;

  beforeAll(async () => {
    [browser, baseURL] = await Promise.all([
      launchBrowser(),
      service.listen({ host: '127.0.0.1', port: 0 }),
    ]);
  });

  afterAll(async () => {
    await browser.close();
    await service.close();
  });

  return async (device: BrowserContextOptions = {}) => {
    const context = await browser.newContext({ ...PHONE, ...device, baseURL });
    context.setDefaultTimeout(PATIENCE_MS);
    const app = new App(await context.newPage());
    await app.steer('line', line);
    await app.steer('seed', { customer: 'visitor' });
    return app;
  };
}
