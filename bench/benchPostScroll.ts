import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { checkLateFrames, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

/** A full post with its author and products is about so high. */
const POST_HEIGHT = 720;

export async function benchPostScroll(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, async (phone) => {
    await phone.startAs('member');
    await phone.openRoute('CustomerPhotoDetails', { id: 7001 });
    await phone.sees('相关晒单');
    await phone.comesToRest();
  });
  const posts = '[data-testid=full-post]';
  const run = await scrollSteadily(app.shown('post-list'), 200 * POST_HEIGHT, posts);
  await close();

  console.log(`\nScrolling 200 full posts at ${PACE} points a second:`);
  checkLateFrames(run.lateFrames / run.frames);
  printLine('posts while scrolling', String(run.mostCards));
}
