import type { BrowserContextOptions } from 'playwright-core';
import type { App } from './App';
import { phones } from './phones';

/** Each journey gets a new phone and a fresh service state, and fails on any fault behind the scenes. */
export function journeys() {
  const newPhone = phones();

  return (name: string, walk: (app: App) => Promise<void>, device?: BrowserContextOptions) =>
    test(name, async () => {
      const app = await newPhone(device);
      try {
        await walk(app);
        expect(await app.faults()).toEqual([]);
      } finally {
        await app.close();
      }
    });
}
