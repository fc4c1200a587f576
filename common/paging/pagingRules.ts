/** The end rules (`hasMore`) and the ways to drop repeats that the lists choose from. */
import uniqBy from 'lodash/uniqBy';
import { sentLength } from '@/api/parseAnswer';
import { filterSameProducts } from '@/stores/product/filterSameProducts';

interface Entry {
  __typename?: string;
  id: string | number | null;
}

export const whileFull = (perPage: number) => (items: readonly unknown[]) =>
  sentLength(items) >= perPage;

export const untilEmpty = (items: readonly unknown[]) => items.length > 0;

/** A product may come again after 20 places. */
export const notAmongLast20 = <Item extends Entry>(page: readonly Item[], shown: readonly Item[]) =>
  filterSameProducts(shown, page);

/** Records of different types may share an id. */
const keyOf = ({ __typename, id }: Entry) => `${__typename} ${id}`;

export function onlyOnce<Item extends Entry>(page: readonly Item[], shown: readonly Item[] = []) {
  const keys = new Set(shown.map(keyOf));
  return uniqBy(page, keyOf).filter((item) => !keys.has(keyOf(item)));
}

export function notOnPageBefore<Item extends Entry>(
  page: readonly Item[],
  _shown: readonly Item[],
  lastAdded: readonly Item[],
) {
  const keys = new Set(lastAdded.map(keyOf));
  return page.filter((item) => !keys.has(keyOf(item)));
}
