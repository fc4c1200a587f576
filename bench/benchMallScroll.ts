/*
 * Scrolls the mall's large catalogue on a slowed phone and reports late frames and the most cards
 * present. All answers must be in before it starts, so loading doesn't blur the result.
 */
import type { Browser } from 'playwright-core';
import { CARDS } from './openCatalogue';
import { openSlowPhone } from './openSlowPhone';
import { checkLateFrames, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

const SECTIONS_HEIGHT = 1400;
const ROW_HEIGHT = 352;

export async function benchMallScroll(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, async (phone) => {
    await phone.startAs('member', { catalogue: 'large' });
    await phone.tap('tab', '商城');
    await phone.sees('我穿过的');
    await phone.allAnswered();
  });
  // Two garments share a row: 1,400 for the sections above and 100 rows of 352 make 36,600 points.
  const target = SECTIONS_HEIGHT + (200 / 2) * ROW_HEIGHT;
  const run = await scrollSteadily(app.shown('product-list'), target, CARDS);
  await close();

  console.log(`\nScrolling the mall through 200 garments at ${PACE} points a second:`);
  checkLateFrames(run.lateFrames / run.frames);
  printLine('cards while scrolling', String(run.mostCards));
}
