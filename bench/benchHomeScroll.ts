/*
 * Scrolls a member's home on a slowed phone, then reports the share of late frames and the most
 * cards present at once.
 */
import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { checkLateFrames, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

export async function benchHomeScroll(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, (phone) => phone.startAs('member'));
  const run = await scrollSteadily(app.shown('home-feed'), undefined, '[data-testid=post-card]');
  await close();

  console.log(`\nScrolling a member's home through its photos at ${PACE} points a second:`);
  // A share and not a count, so runs of different lengths compare: 6 late of 300 is 0.02.
  checkLateFrames(run.lateFrames / run.frames);
  printLine('cards while scrolling', String(run.mostCards));
}
