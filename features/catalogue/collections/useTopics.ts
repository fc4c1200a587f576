/*
 * Loads fashion topics page by page and keeps the chosen chips in a MobX box. A tap changes the
 * box and starts the list over, and the request reads the box when it runs, so the new choice
 * reaches the first page.
 */
import xor from 'lodash/xor';
import { observable } from 'mobx';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import { onlyOnce, whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import type { TopicType } from './HybridCollectionsParams';

const PER_PAGE = 20;

const ALL_TYPES: readonly TopicType[] = [
  { key: 'fashion_single_product', name: '必备单品' },
  { key: 'fashion_popular', name: '流行趋势' },
  { key: 'fashion_holiday', name: '度假指南' },
  { key: 'fashion_brand', name: '品牌特辑' },
  { key: 'fashion_styling', name: '造型搭配' },
];

/** The pages of fashion topics and the chips that narrow them. Use it in an observer. */
export function useTopics(offered: readonly TopicType[], onReplace: () => void) {
  // Not React's state: the reload that follows a tap must send the new choice at once.
  const [chosen] = useState(() => observable.box<string[]>([], { deep: false }));

  const list = usePagedList({
    request(page) {
      // With nothing chosen, the request names all offered types. If none were offered either, it
      // sends an empty list, though the chips then come from `ALL_TYPES`.
      const types = chosen.get().length > 0 ? chosen.get() : offered.map(({ key }) => key);
      const variables = { page, per_page: PER_PAGE, fashion_filter_list: { types } };
      return ask(SERVICE_TYPES.collections.QUERY_COLLECTION_HYBRID, variables);
    },
    itemsOf: (data) => data.collection_hybrid?.items,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: onlyOnce,
    pull: 'ignore',
    onReplace,
  });
  useEvent('collectionRated', () => list.startOver('pull'));

  return {
    list,
    chips: {
      filters: offered.length > 0 ? offered : ALL_TYPES,
      types: chosen.get(),
      onPressFilterItem(key: string) {
        // Toggles the key: [a] with b gives [a, b], and a again gives [b]. `xor` returns a new
        // array, which the shallow box needs to notice a change. Set it before `startOver`, or the
        // reload may send the old choice.
        chosen.set(xor(chosen.get(), [key]));
        list.startOver();
      },
    },
  };
}
