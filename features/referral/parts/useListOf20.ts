import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import type { Maybe } from '@/stores/records';

const PER_PAGE = 20;

/** The programme's lists come 20 entries at a time, until a page is short. */
export function useListOf20<Data, Item>(
  request: (paging: { page: number; per_page: number }) => Promise<Data>,
  itemsOf: (data: Data) => Maybe<readonly Item[]>,
  onAnswer?: (data: Data) => void,
) {
  return usePagedList<Data, Item>({
    request: (page) => request({ page, per_page: PER_PAGE }),
    itemsOf,
    hasMore: whileFull(PER_PAGE),
    onAnswer,
  });
}
