/*
 * Gives the app's file chooser `count` copies of one served picture, named `0.webp` onward.
 */
import type { App } from './App';

/** Ends on the tagging screen. */
export async function pickPhotos(app: App, count: number) {
  const picture = await app.page.request.get('/pictures/customers/3/101_upright.webp');
  const file = { mimeType: 'image/webp', buffer: await picture.body() };
  // The wait begins before the tap, because a chooser that opened first would be missed.
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('button', '添加照片');
  await (await chooser).setFiles(
    Array.from({ length: count }, (_, index) => ({ ...file, name: `${index}.webp` })),
  );
  await app.sees(`关联单品(1/${count})`);
}
