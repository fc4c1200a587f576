import path from 'node:path';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import { App } from '@/e2e/support/App';
import { PHONE } from '@/e2e/support/launchBrowser';
import { CPU_SLOWDOWN, openSlowPhone } from './openSlowPhone';
import { check, median, megabytes, milliseconds, printLine } from './report';
import { type Served, serve } from './serve';
import { type Blocks, checkBlocks, watchBlocks } from './watchBlocks';

const ROUNDS = 7;
/** Of the app's start to that of an empty app on the same libraries. The aim is 1.3. */
const HIGHEST_RATIO = 1.5;
const MOST_UNTIL_REST: Blocks = { total: 325, longest: 100 };

const TABS = '[role=tab]';
/** The last of the rows that a member's first screen holds. */
const FIRST_SCREEN = '[aria-label=每日推荐]';

// Text, because the TypeScript runner adds helpers to functions that the page doesn't have.
const watchFor = (selector: string) => `
  window.drawn = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('${selector}')) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now()));
    }).observe(document, { childList: true, subtree: true });
  });`;

type Device = BrowserContextOptions['storageState'];

/** The session and the saved sections of a member who has seen her whole home. */
async function visitHome(browser: Browser, origin: string): Promise<Device> {
  const { page, close } = await openSlowPhone(browser, origin, async (app) => {
    await app.startAs('member', { stylingService: 'invite' });
    await app.comesToRest();
  });
  // The sections' heights are saved a second after the last has changed.
  await page.waitForTimeout(2000);
  const device = await page.context().storageState();
  await close();
  return device;
}

/**
 * `time` is what passed from asking for the page to the frame that shows this, with nothing cached;
 * `blocks` tells what kept the main thread from then until the page rested.
 */
async function start(selector: string, browser: Browser, origin: string, storageState?: Device) {
  const context = await browser.newContext({ ...PHONE, storageState });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(watchFor(selector));
  const app = new App(page);

  await page.goto(origin, { waitUntil: 'commit' });
  const time = await page.evaluate<number>('window.drawn');
  const readBlocks = await watchBlocks(page, time);
  await app.comesToRest();
  const blocks = await readBlocks();
  await context.close();
  return { time, blocks };
}

export async function benchStart(browser: Browser, app: Served) {
  const empty = await serve('empty app', path.join(__dirname, 'empty-app'));
  const device = await visitHome(browser, app.origin);

  const untilRest: Blocks[] = [];
  // In turns, so that a busy moment of the machine hits both alike.
  for (let round = 0; round < ROUNDS; round++) {
    const { time, blocks } = await start(FIRST_SCREEN, browser, app.origin, device);
    app.times.push(time);
    untilRest.push(blocks);
    empty.times.push((await start(TABS, browser, empty.origin)).time);
  }
  await empty.service.close();

  console.log(`\nTo a member's first screen, median of ${ROUNDS}:`);
  for (const { name, times, bytes } of [app, empty]) {
    printLine(name, milliseconds(median(times)), `script ${megabytes(bytes)}`);
  }
  check('ratio', median(app.times) / median(empty.times), HIGHEST_RATIO, (ratio) =>
    ratio.toFixed(2),
  );
  checkBlocks('from then until home rests', untilRest, MOST_UNTIL_REST);
}
