import type { Locator } from 'playwright-core';

/** What doesn't move for this long is in its place, even if that is a shifted one. */
const STILL_MS = 250;

/**
 * How far the element is shifted by a slide, and a toast too: it slides over the back button, and
 * would come between the two halves of a tap. Empty once both have arrived.
 */
function shiftOf(element: Element) {
  const shifts: number[] = [];
  for (const inner of [element, document.querySelector('[role=alert]')]) {
    for (let view = inner; view; view = view.parentElement) {
      const { m41: x, m42: y } = new DOMMatrix(getComputedStyle(view).transform);
      if (x || y) shifts.push(x, y);
    }
  }
  return shifts.join();
}

async function comeToRest(target: Locator) {
  let shift = await target.evaluate(shiftOf);
  let since = Date.now();
  while (shift && Date.now() - since < STILL_MS) {
    await new Promise((resolve) => setTimeout(resolve, 25));
    const next = await target.evaluate(shiftOf);
    if (next !== shift) since = Date.now();
    shift = next;
  }
}

let tapOfBrowser: Locator['tap'] | undefined;

async function tapOnceAtRest(this: Locator, options?: Parameters<Locator['tap']>[0]) {
  if (!options?.force) {
    await this.and(this.page().locator(':not([aria-busy=true])')).waitFor();
    await comeToRest(this);
  }
  await tapOfBrowser?.call(this, options);
}

/**
 * Lets every tap wait until its target has what it needs, and rests. By itself the test's browser
 * taps as soon as two frames are alike, which on a busy machine happens in the middle of a slide:
 * the tap then lands beside its target.
 *
 * @param sample any locator; they share their methods
 */
export function tapAtRest(sample: Locator) {
  const locators: Locator = Object.getPrototypeOf(sample);
  tapOfBrowser ??= locators.tap;
  locators.tap = tapOnceAtRest;
}
