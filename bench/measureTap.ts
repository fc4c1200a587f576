import sum from 'lodash/sum';
import type { Locator } from 'playwright-core';
import { inPhoneTime, measureWork, type Work } from './measureWork';
import { check, milliseconds } from './report';

/** Taps, and waits for the frame in which the first views of `selector` differ. */
const tap = (control: Locator, selector: string) =>
  control.evaluate(async (element: HTMLElement, watched) => {
    const firstOnes = () =>
      [...document.querySelectorAll(watched)]
        .slice(0, 2)
        .map((card) => card.ariaLabel)
        .join();
    const before = firstOnes();
    performance.mark('tapped');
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
    performance.mark('shown');
  }, selector);

/** What the page works from a tap until its effect is painted. */
export const measureTap = (control: Locator, selector: string) =>
  measureWork(control.page(), 'tapped', () => tap(control, selector), 'shown');

export function checkTaps(what: string, taps: Work[], most: number) {
  console.log(`\n${what}, in a phone's time, the best quarter of ${taps.length}:`);
  check('work', inPhoneTime(taps, sum), most, milliseconds);
}
