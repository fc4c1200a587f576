import path from 'node:path';
import type { BrowserContextOptions } from 'playwright-core';
import type { App } from './App';
import { line, phones } from './phones';

const PICTURES = path.join(__dirname, '../../.cache/journeys');

/**
 * Each journey gets a new phone and a fresh service state, and fails on any fault behind the scenes.
 * It then leaves a picture of the screen.
 */
export function journeys() {
  const newPhone = phones();

  return (name: string, walk: (app: App) => Promise<void>, device?: BrowserContextOptions) =>
    test(name, async () => {
      const app = await newPhone(device);
      try {
        await walk(app);
        expect(await app.faults()).toEqual([]);
      } catch (error) {
        await app.page.screenshot({ path: path.join(PICTURES, `${name}.png`) }).catch(() => {});
        if (error instanceof Error)
          error.stack += `\n\nAgain with the same line: LINE_SEED=${line.seed}`;
        throw error;
      } finally {
        await app.close();
      }
    });
}
