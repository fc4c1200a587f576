import type { Maybe } from '../records';

/**
 * The new page without the items that end the list shown: pages overlap when the server's order
 * has shifted between two requests. A list shorter than the window is taken to have no next page.
 */
export function filterSameProducts<Page extends readonly object[]>(
  shown: Maybe<readonly object[]>,
  page: Page,
  windowSize = 20,
  key = 'id',
): Page | Page[number][] {
  if (!shown || shown.length < windowSize) return page;
  const keyOf = (item: object): unknown => Reflect.get(item, key);
  const recent = new Set(shown.slice(-windowSize).map(keyOf));
  return page.filter((item) => !recent.has(keyOf(item)));
}
