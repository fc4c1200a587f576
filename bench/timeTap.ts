/*
 * Clicks a control inside the page, waits until the first two labels under the selector have
 * changed and been painted, and returns the whole time with the service's part of it. The second
 * function takes a list of such results, prints their medians and checks what is left without the
 * service against a limit.
 */
import type { Locator } from 'playwright-core';
import { check, median, milliseconds, printLine } from './report';

/** From a tap to the frame in which the first views of `selector` differ, and the service's part. */
export const timeTap = (control: Locator, selector: string) =>
  control.evaluate(async (element: HTMLElement, watched) => {
    const firstOnes = () =>
      [...document.querySelectorAll(watched)]
        .slice(0, 2)
        .map((card) => card.ariaLabel)
        .join();
    const before = firstOnes();
    // Without this, `find` below could pick a fetch from before the tap.
    performance.clearResourceTimings();

    const start = performance.now();
    element.click();
    await new Promise<void>((resolve) => {
      const observer = new MutationObserver(() => {
        if (firstOnes() === before) return;
        observer.disconnect();
        requestAnimationFrame(() => resolve());
      });
      observer.observe(document.body, { childList: true, subtree: true });
    });
    // The first task after a frame's callbacks runs once the frame is painted.
    await scheduler.postTask(() => {}, { priority: 'user-blocking' });
    const total = performance.now() - start;

    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // A tap that causes no fetch counts 0 for the service.
    const request = requests.find(({ initiatorType }) => initiatorType === 'fetch');
    return { total, service: request ? request.responseEnd - request.requestStart : 0 };
  }, selector);

export function reportTaps(
  what: string,
  taps: { total: number; service: number }[],
  mostOnTop: number,
) {
  console.log(`\n${what}, median of ${taps.length}:`);
  printLine('in all', milliseconds(median(taps.map(({ total }) => total))));
  printLine('the service', milliseconds(median(taps.map(({ service }) => service))));
  // This is the median of the differences, not the difference of the medians: totals and service
  // times of 100/60, 200/190 and 150/70 give 40, not 150 - 70 = 80.
  check(
    'on top',
    median(taps.map(({ total, service }) => total - service)),
    mostOnTop,
    milliseconds,
  );
}
