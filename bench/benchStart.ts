import path from 'node:path';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import { App } from '@/e2e/support/App';
import { PHONE } from '@/e2e/support/launchBrowser';
import { checkBlocks, measureWork, type Work } from './measureWork';
import { CPU_SLOWDOWN, openSlowPhone } from './openSlowPhone';
import { bestQuarter, check, megabytes, milliseconds, printLine } from './report';
import { type Served, serve } from './serve';

const ROUNDS = 11;
/** Of the app's start to that of an empty app on the same libraries. The aim is 1.3. */
const HIGHEST_RATIO = 1.5;
const MOST_UNTIL_REST = { blocked: 27, longest: 84 };

const TABS = '[role=tab]';
/** The last of the rows that a member's first screen holds. */
const FIRST_SCREEN = '[aria-label=每日推荐]';

// Text, because the TypeScript runner adds helpers to functions that the page doesn't have.
const watchFor = (selector: string) => `
  window.drawn = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('${selector}')) return;
      observer.disconnect();
      requestAnimationFrame(() => {
        resolve(performance.now());
        // The first task after a frame's callbacks runs once the frame is painted.
        scheduler.postTask(() => performance.mark('drawn'), { priority: 'user-blocking' });
      });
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

/** What passes from asking for the page to the frame that shows this, with nothing cached. */
async function timeStart(
  selector: string,
  browser: Browser,
  origin: string,
  storageState?: Device,
) {
  const context = await browser.newContext({ ...PHONE, storageState });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(watchFor(selector));

  await page.goto(origin, { waitUntil: 'commit' });
  const time = await page.evaluate<number>('window.drawn');
  await context.close();
  return time;
}

/** What keeps the main thread from the first screen until the page rests. */
async function watchUntilRest(browser: Browser, origin: string, storageState: Device) {
  const context = await browser.newContext({ ...PHONE, storageState });
  const page = await context.newPage();
  await page.addInitScript(watchFor(FIRST_SCREEN));
  const app = new App(page);
  const blocks = await measureWork(page, 'drawn', async () => {
    await page.goto(origin, { waitUntil: 'commit' });
    await page.evaluate('window.drawn');
    await app.comesToRest();
  });
  await context.close();
  return blocks;
}

export async function benchStart(browser: Browser, app: Served, evenBrowser: Browser) {
  const empty = await serve('empty app', path.join(__dirname, 'empty-app'));
  const device = await visitHome(browser, app.origin);

  // In turns, so that a busy moment of the machine hits both alike.
  for (let round = 0; round < ROUNDS; round++) {
    app.times.push(await timeStart(FIRST_SCREEN, browser, app.origin, device));
    empty.times.push(await timeStart(TABS, browser, empty.origin));
  }
  await empty.service.close();

  console.log(`\nTo a member's first screen, the best quarter of ${ROUNDS}:`);
  for (const { name, times, bytes } of [app, empty]) {
    printLine(name, milliseconds(bestQuarter(times)), `script ${megabytes(bytes)}`);
  }
  check('ratio', bestQuarter(app.times) / bestQuarter(empty.times), HIGHEST_RATIO, (ratio) =>
    ratio.toFixed(2),
  );

  const untilRest: Work[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    untilRest.push(await watchUntilRest(evenBrowser, app.origin, device));
  }
  checkBlocks('from then until home rests', untilRest, MOST_UNTIL_REST);
}
