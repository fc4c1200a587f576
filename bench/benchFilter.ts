import type { Browser } from 'playwright-core';
import { CARDS, openCatalogue } from './openCatalogue';
import { check, median, milliseconds, printLine } from './report';
import type { Served } from './serve';

const MOST_FILTER_MS = 150;

const CATEGORIES = ['衬衣', '半裙', '外套', '裤子', '毛衫'];

/** For each of some chips: from the tap to the frame with the new first row, and the service's part. */
async function timeToFilter(browser: Browser, origin: string) {
  const { page, close } = await openCatalogue(browser, origin);

  const tapChip = (name: string) =>
    page.getByRole('button', { name, exact: true }).evaluate(async (chip: HTMLElement, cards) => {
      const firstRow = () =>
        [...document.querySelectorAll(cards)]
          .slice(0, 2)
          .map((card) => card.ariaLabel)
          .join();
      const before = firstRow();
      performance.clearResourceTimings();

      const start = performance.now();
      chip.click();
      await new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (firstRow() === before) return;
          observer.disconnect();
          requestAnimationFrame(() => resolve());
        });
        observer.observe(document.body, { childList: true, subtree: true });
      });
      // The first task after a frame's callbacks runs once the frame is painted.
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      const total = performance.now() - start;

      const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const request = requests.find(({ initiatorType }) => initiatorType === 'fetch');
      return { total, service: request ? request.responseEnd - request.requestStart : Number.NaN };
    }, CARDS);

  const times = [];
  for (const name of CATEGORIES) {
    // On, and off again.
    for (let tap = 0; tap < 2; tap++) {
      // Not in step with the labels that cycle on the cards.
      await page.waitForTimeout(1500 + 300 * times.length);
      times.push(await tapChip(name));
    }
  }
  await close();
  return times;
}

export async function benchFilter(browser: Browser, app: Served) {
  const taps = await timeToFilter(browser, app.origin);
  console.log(`\nFrom a filter chip to the new first row, median of ${taps.length}:`);
  printLine('in all', milliseconds(median(taps.map(({ total }) => total))));
  printLine('the service', milliseconds(median(taps.map(({ service }) => service))));
  check(
    'on top',
    median(taps.map(({ total, service }) => total - service)),
    MOST_FILTER_MS,
    milliseconds,
  );
}
