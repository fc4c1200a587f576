import isMatch from 'lodash/isMatch';
import keyBy from 'lodash/keyBy';
import pick from 'lodash/pick';
import { useMemo, useReducer, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useLatest } from '@/platform/useLatest';
import { ask } from '../../requests/ask';
import { useLoad } from '../../requests/useLoad';
import { useRenewal } from '../../requests/useRenewal';
import type { ListItem } from './ListItem';

/** As the service's own pages. */
const PER_PAGE = 20;
/** What a night may change of a garment. Not every list asks for all of it. */
const CHANGING = ['state', 'disabled', 'swappable', 'full_price', 'member_price', 'forecast_price'];

/**
 * Far down a list that has grown old the garments keep their places, and show what has become of them:
 * they are asked for by their ids, a page at a time, as she comes to them. The top is the loader's.
 */
export function useFreshGarments<Item extends ListItem>(
  data: readonly Item[],
  offsetOf: (index: number) => number,
) {
  const latest = useLatest({ data, offsetOf });
  /** By the records that the list holds, so that whatever replaces these is shown as it came. */
  const [fresh] = useState(() => new WeakMap<Item, Item>());
  const [changes, countChange] = useReducer((count: number) => count + 1, 0);
  const old = useRef(new Set<Item>());
  /** The indexes of the items in view. */
  const inView = useRef<readonly number[]>([]);

  function getOldInView() {
    const { data: held, offsetOf: toOffset } = latest.current;
    const first = Math.min(...inView.current);
    const last = Math.max(...inView.current);
    if (last < 0 || toOffset(first) <= Dimensions.get('window').height) return [];
    return held
      .slice(first - (first % PER_PAGE), last - (last % PER_PAGE) + PER_PAGE)
      .filter((item) => old.current.has(item));
  }

  const load = useLoad(async () => {
    const items = getOldInView();
    if (items.length === 0) return;
    const ids = items.flatMap(({ id }) => (id == null ? [] : String(id)));
    const { product_hybrid: answer } = await ask(SERVICE_TYPES.products.QUERY_PRODUCTS, {
      filters: { ids, page: 1, per_page: ids.length },
      input_back_product_ids: ids,
    });
    const products = keyBy(answer?.products, 'id');
    for (const item of items) {
      old.current.delete(item);
      const known = fresh.get(item) ?? item;
      const news = pick(
        products[item.id ?? ''],
        CHANGING.filter((field) => field in item),
      );
      if (isMatch(known, news)) continue;
      fresh.set(item, { ...known, ...news });
      countChange();
    }
  });
  useRenewal(() => {
    old.current = new Set(latest.current.data.filter((item) => item.__typename === 'Product'));
    load();
  });

  const items = useMemo(
    () => (changes ? data.map((item) => fresh.get(item) ?? item) : data),
    [data, fresh, changes],
  );
  return {
    items,
    see(indexes: readonly number[]) {
      inView.current = indexes;
      if (getOldInView().length > 0) load();
    },
  };
}
