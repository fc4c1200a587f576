/*
 * Scrolls a long list to its end and checks late frames and the growth of memory. `scrollToEnd`
 * stops after about 200 cards and again at the end, and measures the heap at both. It then has the
 * page hold the later answers a second time, to learn what those records weigh alone.
 * `measureScrolling` allows the heap to grow by that weight and `COMPILED_CODE`, so views that
 * stay behind show up as growth beyond the limit.
 */
import type { Browser } from 'playwright-core';
import { CARDS, openCatalogue } from './openCatalogue';
import { check, checkLateFrames, megabytes, printLine } from './report';
import { PACE, scrollSteadily } from './scrollSteadily';
import type { Served } from './serve';

const ROW_HEIGHT = 328;
/** What the browser compiles while she scrolls on. By heap snapshots, only this and the records stay. */
const COMPILED_CODE = 400_000;

type Phone = Awaited<ReturnType<typeof openCatalogue>>;

async function scrollToEnd({ page, devTools, close }: Phone, query: string) {
  const answers: Promise<string>[] = [];
  // Listens only once the phone is open, so answers from before the scrolling aren't among them.
  page.on('response', (response) => {
    if (response.request().postData()?.includes(query)) answers.push(response.text());
  });

  async function memoryAtRest() {
    await page.waitForTimeout(2000);
    // Without this, the figure would include objects that nothing holds any more.
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize;
  }

  const list = page.getByTestId('product-list').filter({ visible: true });
  // Two cards to a row: 100 rows of 328 make 32,800 points.
  const first = await scrollSteadily(list, (200 / 2) * ROW_HEIGHT, CARDS);
  const memoryAfter200 = await memoryAtRest();
  const cardsAtRest = await page.locator(CARDS).count();
  // Read after the rest, so the answers that arrived during it count towards the first part.
  const answersUpTo200 = answers.length;
  const rest = await scrollSteadily(list, Number.MAX_SAFE_INTEGER, CARDS);
  const memoryAtEnd = await memoryAtRest();

  // What the later records weigh by themselves: the page is made to hold them once more.
  const texts = await Promise.all(answers.slice(answersUpTo200));
  // Being held by `window`, the parsed records outlive the garbage collection that the next
  // measurement asks for.
  await page.evaluate((all) => {
    Object.assign(window, { recordsAgain: all.map((text) => JSON.parse(text)) });
  }, texts);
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

/** Of the list in front, whose requests hold the word `query`. */
export async function measureScrolling(name: string, phone: Phone, query: string) {
  const run = await scrollToEnd(phone, query);
  console.log(`\nScrolling ${name} at ${PACE} points a second:`);
  checkLateFrames(run.lateShare);
  printLine('cards at rest', String(run.cardsAtRest));
  printLine('cards while scrolling', String(run.cardsWhileScrolling));
  printLine('memory after 200', megabytes(run.memoryAfter200));
  printLine('memory after 1,000', megabytes(run.memoryAtEnd));
  const growth = run.memoryAtEnd - run.memoryAfter200;
  // If the later records weigh 3 MB, the heap may grow by 3.4 MB.
  check('growth', growth, run.ownRecords + COMPILED_CODE, megabytes);
}

export async function benchScroll(browser: Browser, app: Served) {
  await measureScrolling(
    '1,000 products',
    await openCatalogue(browser, app.origin),
    'product_hybrid',
  );
}
