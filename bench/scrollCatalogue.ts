/*
 * Scrolls the clothing list at a steady pace, first past 200 products and then to its end, and
 * returns late frames, mounted cards and heap sizes for the caller to judge. `scrollSteadily` does
 * the moving inside the page. `scrollCatalogue` measures memory between its two runs, so the
 * second goes on from where the first stopped.
 */
import type { Browser, Page } from 'playwright-core';
import { CARDS, openCatalogue } from './openCatalogue';

/** Points a second: about two screens. */
export const PACE = 1400;
export const LATE_FRAME_MS = 34;
const ROW_HEIGHT = 328;

/** Scrolls to an offset, or to the end of the last page. */
function scrollSteadily(page: Page, target: number) {
  return page.evaluate(
    async ({ target, pace, lateMs, cardSelector }) => {
      const list = document.querySelector('[data-testid=product-list]') as HTMLElement;
      const nextFrame = () => new Promise(requestAnimationFrame);
      const run = { frames: 0, lateFrames: 0, mostCards: 0 };
      let before = await nextFrame();
      let offset = list.scrollTop;
      let movedAt = before;

      // Ends at the target, or once the list hasn't moved for two seconds, which leaves the next
      // page of products that long to arrive.
      while (offset < target && before - movedAt < 2000) {
        const now = await nextFrame();
        // Read anew in each frame, because the list grows as pages are added.
        const end = list.scrollHeight - list.clientHeight;
        // The step follows the time passed: 20 ms make 28 points, a late frame of 50 ms makes 70.
        const next = Math.min(offset + (pace * (now - before)) / 1000, end);
        // Frames spent waiting at the end for more products don't count, as they would thin out
        // the late ones.
        if (next > offset) {
          movedAt = now;
          run.frames++;
          if (now - before > lateMs) run.lateFrames++;
          // Looks only at every thirtieth moving frame, so that the counting itself hardly slows
          // the scrolling.
          if (run.frames % 30 === 0) {
            run.mostCards = Math.max(run.mostCards, list.querySelectorAll(cardSelector).length);
          }
        }
        list.scrollTop = next;
        [offset, before] = [next, now];
      }
      return run;
    },
    { target, pace: PACE, lateMs: LATE_FRAME_MS, cardSelector: CARDS },
  );
}

export async function scrollCatalogue(browser: Browser, origin: string) {
  const { page, devTools, close } = await openCatalogue(browser, origin);
  const answers: Promise<string>[] = [];
  page.on('response', (response) => {
    if (response.request().postData()?.includes('product_hybrid')) answers.push(response.text());
  });

  async function memoryAtRest() {
    await page.waitForTimeout(2000);
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize;
  }

  const first = await scrollSteadily(page, (200 / 2) * ROW_HEIGHT);
  const memoryAfter200 = await memoryAtRest();
  const cardsAtRest = await page.locator(CARDS).count();
  const answersUpTo200 = answers.length;
  // No list is this long, so this run ends by standing still.
  const rest = await scrollSteadily(page, Number.MAX_SAFE_INTEGER);
  const memoryAtEnd = await memoryAtRest();

  // What the later records weigh by themselves: the page is made to hold them once more.
  const texts = await Promise.all(answers.slice(answersUpTo200));
  await page.evaluate((all) => {
    Object.assign(window, { recordsAgain: all.map((text) => JSON.parse(text)) });
  }, texts);
  // Both figures are taken after a collection, so the difference is the weight of the second copy.
  const ownRecords = (await memoryAtRest()) - memoryAtEnd;
  await close();

  return {
    lateShare: (first.lateFrames + rest.lateFrames) / (first.frames + rest.frames),
    cardsAtRest,
    cardsWhileScrolling: Math.max(first.mostCards, rest.mostCards),
    memoryAfter200,
    memoryAtEnd,
    ownRecords,
  };
}
