import { useRef, useState } from 'react';
import { SERVICE_TYPES } from '../../../../api';
import type { QUERY_COLLCTION_DETAIL } from '../../../../api/groups/collections';
import { ask } from '../../../../common/paging/ask';
import { notAmongLast20, whileFull } from '../../../../common/paging/pagingRules';
import { usePagedList } from '../../../../common/paging/usePagedList';
import { filterNewFilterTerms, updatefilterItems } from '../../../../stores/filterHelpers';
import type { Answer } from '../../../../stores/records';
import { type Categories, getCategoryTerms } from './categories';

const PER_PAGE = 20;

type Activity = Answer<typeof QUERY_COLLCTION_DETAIL, 'browse_collection'>;

/** The activity's record, its products, and the categories that narrow them. */
export function useMonthlyActivity(id: string | null) {
  const [activity, setActivity] = useState<Activity | null>(null);
  const chosen = useRef<string[]>([]).current;
  const getFilters = (page: number) => ({ filter_terms: [...chosen], per_page: PER_PAGE, page });

  const list = usePagedList({
    async request(page) {
      const { filter_terms, search_context } = filterNewFilterTerms(getFilters(page));
      const data = await ask(SERVICE_TYPES.collections.QUERY_COLLCTION_DETAIL, {
        id,
        filters: { ...getFilters(page), filter_terms },
        ...(search_context && { search_context }),
      });
      return data.browse_collection;
    },
    itemsOf: (collection) => collection.products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: notAmongLast20,
    onAnswer: (collection, { wasEmpty }) => wasEmpty && setActivity(collection),
  });

  // Emptying the list redraws the screen, and the chips with it.
  function toggle(term: string) {
    updatefilterItems(chosen, term);
    list.pages.items = [];
    list.reload();
  }

  const productType = activity?.product_type;
  const categories: Categories | undefined = productType
    ? { terms: getCategoryTerms(productType), chosen, toggle }
    : undefined;
  return { activity, list, categories, getFilters };
}
