import type { Page } from 'playwright-core';

/** From now on collects the text of what jumps though she has touched nothing. Returns its reader. */
export async function watchShifts(page: Page) {
  const moved = await page.evaluateHandle(() => {
    const nodes: (string | null | undefined)[] = [];
    new PerformanceObserver((list) => {
      for (const shift of list.getEntries()) {
        const sources: { node: Node | null }[] = Reflect.get(shift, 'sources');
        nodes.push(...sources.map(({ node }) => node?.textContent));
      }
    }).observe({ type: 'layout-shift' });
    return nodes;
  });
  return () => moved.jsonValue();
}
