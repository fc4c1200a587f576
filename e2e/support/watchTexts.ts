import type { Page } from 'playwright-core';

/**
 * Collects the texts that betray a missing value, also those that stand only until an answer comes.
 * Returns a function that ends the watch and reads them.
 */
export async function watchTexts(page: Page) {
  const ending = await page.evaluateHandle(() => {
    const broken = new Set<string>();
    const look = () => {
      const layers = [...document.querySelectorAll('body > div')].map((view) => view.textContent);
      const fields = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
      const text = [...layers, ...fields.flatMap((one) => [one.value, one.placeholder])].join('\n');
      for (const { index } of text.matchAll(/undefined|NaN|Invalid Date|\[object /g)) {
        broken.add(text.slice(Math.max(0, index - 15), index + 25));
      }
    };
    const observer = new MutationObserver(look);
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
    look();
    return () => {
      observer.disconnect();
      return [...broken];
    };
  });
  return () => ending.evaluate((end) => end());
}
