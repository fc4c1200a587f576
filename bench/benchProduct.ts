/*
 * Measures the product page in three ways: how soon it opens after a tap, what the main thread
 * works until it rests, and how many frames come late while it scrolls. `benchProduct` sets each
 * opening against that of a nearly empty route on the same phone, so the limit moves with the
 * machine. The work until rest is taken in `evenBrowser` by `watchUntilRest`, on a phone of its
 * own. Both go through `timeToOpen`, which has to start from the list, so every timed opening is
 * followed by a return to it.
 */
import type { Browser, Page } from 'playwright-core';
import { checkBlocks, measureWork, type Work } from './measureWork';
import { CARDS, openCatalogue } from './openCatalogue';
import { bestQuarter, check, checkLateFrames, milliseconds, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

const MOST_TIMES_EMPTY = 2;
const MOST_UNTIL_REST = { blocked: 15, longest: 67 };
const ROUNDS = 5;
const TAPS = 10;

/** From a tap on a card to the frame with photo and title; without a card, to a nearly empty route. */
const timeToOpen = (page: Page, card: number | null) =>
  page.evaluate(
    async ({ card, cards }) => {
      // A broken image is `complete` too, but has a `naturalWidth` of 0, so both are asked for.
      const isThere = () => {
        if (card === null) return !!document.querySelector('[aria-expanded]');
        const photos = document.querySelectorAll<HTMLImageElement>('[data-testid=photo-pager] img');
        const title = document.querySelector('[data-testid=product-title]')?.textContent;
        return !!title && [...photos].some((photo) => photo.complete && photo.naturalWidth > 0);
      };
      // `card` counts only the cards without these two texts. The last round asks for index 9, so
      // ten such cards must be mounted.
      const rentable = [...document.querySelectorAll<HTMLElement>(cards)].filter(
        ({ textContent }) => !/待返架|即将上新/.test(textContent ?? ''),
      );

      // The mark serves twice: its `startTime` is on the clock of `performance.now()`, and
      // `measureWork` looks for its name in the trace.
      const start = performance.mark('tapped').startTime;
      if (card === null) window.openRoute('ProductDetailsTutorial');
      else rentable[card]?.click();
      do await new Promise(requestAnimationFrame);
      while (!isThere());
      // The first task after a frame's callbacks runs once the frame is painted.
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      return performance.now() - start;
    },
    { card, cards: CARDS },
  );

async function watchUntilRest(browser: Browser, origin: string) {
  // A slowdown of 1 leaves the CPU alone, as `checkBlocks` converts the work to a phone's time by
  // the yardstick.
  const { app, page, close } = await openCatalogue(browser, origin, 1);
  const runs: Work[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.waitForTimeout(1500);
    const open = () => timeToOpen(page, round).then(() => app.comesToRest());
    runs.push(await measureWork(page, 'tapped', open));
    await app.goBackTo('Clothing');
  }
  await close();
  return runs;
}

export async function benchProduct(browser: Browser, { origin }: Served, evenBrowser: Browser) {
  const { app, page, close } = await openCatalogue(browser, origin);

  async function openAndLeave(card: number | null) {
    await page.waitForTimeout(1500);
    const time = await timeToOpen(page, card);
    await app.comesToRest();
    await page.waitForTimeout(1500);
    await app.goBackTo('Clothing');
    return time;
  }

  const times = { empty: [] as number[], product: [] as number[] };
  // In turns, so that a busy spell of the machine falls on both. If the empty route takes 200 ms,
  // the product page may take 400.
  for (let round = 0; round < TAPS; round++) {
    times.empty.push(await openAndLeave(null));
    times.product.push(await openAndLeave(round));
  }

  await timeToOpen(page, 0);
  await app.shown('product-feed').waitFor();
  // By then all three bubbles are rising.
  await page.waitForTimeout(4000);
  const list = app.shown('product-page');
  const scrolled = { frames: 0, lateFrames: 0 };
  for (let round = 0; round < ROUNDS; round++) {
    const run = await scrollSteadily(list);
    scrolled.frames += run.frames;
    scrolled.lateFrames += run.lateFrames;
    // Back to the top between two runs, so that each covers the same stretch and the jump isn't
    // among the counted frames.
    await list.evaluate((view) => {
      view.scrollTop = 0;
    });
    await page.waitForTimeout(500);
  }
  await close();

  // Of ten times, the third shortest.
  const [empty, product] = [bestQuarter(times.empty), bestQuarter(times.product)];
  console.log(`\nFrom a tap on a card to photo and title, the best quarter of ${TAPS}:`);
  printLine('an empty route', milliseconds(empty));
  check('the product page', product, MOST_TIMES_EMPTY * empty, milliseconds);
  const untilRest = await watchUntilRest(evenBrowser, origin);
  checkBlocks('from the tap until that page rests', untilRest, MOST_UNTIL_REST);
  console.log(`\nScrolling it at ${PACE} points a second, with feed and points running:`);
  checkLateFrames(scrolled.lateFrames / scrolled.frames);
}
