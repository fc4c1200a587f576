import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { checkLateFrames, median, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

/** A full post with its author and products is about so high. */
const POST_HEIGHT = 720;
const POSTS = 200;
/** It takes so long that the machine always has a slow moment on the way, which hits some of them. */
const STRETCHES = 10;

export async function benchPostScroll(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, async (phone) => {
    await phone.startAs('member');
    await phone.openRoute('CustomerPhotoDetails', { id: 7001 });
    await phone.sees('相关晒单');
    await phone.comesToRest();
  });
  const late: number[] = [];
  let mostPosts = 0;
  for (let stretch = 1; stretch <= STRETCHES; stretch++) {
    const end = (stretch / STRETCHES) * POSTS * POST_HEIGHT;
    const run = await scrollSteadily(app.shown('post-list'), end, '[data-testid=full-post]');
    late.push(run.lateFrames / run.frames);
    mostPosts = Math.max(mostPosts, run.mostCards);
  }
  await close();

  console.log(
    `\nScrolling ${POSTS} full posts at ${PACE} points a second, median of ${STRETCHES}:`,
  );
  checkLateFrames(median(late));
  printLine('posts while scrolling', String(mostPosts));
}
