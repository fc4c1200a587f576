/*
 * Photographs the page while an action runs and draws the pictures, labelled in milliseconds, on
 * one sheet.
 */
import { drawSheet } from '@/scripts/drawSheet';
import type { App } from '../support/App';

export async function film(app: App, file: string, act: () => Promise<unknown>, ms = 6000, every = 250) {
  const photos: { label: string; picture: Buffer }[] = [];
  const start = Date.now();
  const acting = act();
  while (Date.now() - start < ms) {
    const at = Date.now() - start;
    const picture = await app.page.screenshot();
    // The first picture has no predecessor and is kept; later ones must differ from the last kept.
    if (!photos.at(-1)?.picture.equals(picture)) photos.push({ label: String(at), picture });
    await app.page.waitForTimeout(Math.max(0, every - (Date.now() - start - at)));
  }
  await acting;
  await drawSheet(photos, `/tmp/film-${file}.png`, 220);
}
