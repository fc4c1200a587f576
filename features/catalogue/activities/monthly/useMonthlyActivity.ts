/*
 * Loads a collection page by page for a monthly activity and narrows it by the categories chosen.
 * One ListFilters holds the choice; the request, the returned getFilters and the categories all
 * read it through getChosen, so they can't disagree.
 */
import { useState } from 'react';
import type { QUERY_COLLCTION_DETAIL } from '@/api/groups/collections';
import { notAmongLast20, whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { getCategoryTerms } from '@/common/products/filters/header/getCategoryTerms';
import { ListFilters } from '@/common/products/filters/ListFilters';
import { filterNewFilterTerms } from '@/stores/catalogue/filterHelpers';
import type { Answer } from '@/stores/records';
import { askCollection } from '../../collections/askCollection';
import type { Categories } from './Categories';

const PER_PAGE = 20;

type Activity = Answer<typeof QUERY_COLLCTION_DETAIL, 'browse_collection'>;

/** For an observer: the activity's record, its products, and the categories that narrow them. */
export function useMonthlyActivity(id: string | null) {
  const [activity, setActivity] = useState<Activity | null>(null);
  // The initializer runs once, so the same choice lasts as long as the component.
  const [choices] = useState(() => new ListFilters());
  const getChosen = () => choices.filters.filter_terms.slice();
  const getFilters = (page: number) => ({ filter_terms: getChosen(), per_page: PER_PAGE, page });

  const list = usePagedList({
    request(page) {
      // The processed filter_terms follow the spread below and so replace the raw ones from
      // getFilters. search_context is left out when there is none.
      const { filter_terms, search_context } = filterNewFilterTerms(getFilters(page));
      return askCollection({
        id,
        filters: { ...getFilters(page), filter_terms },
        ...(search_context && { search_context }),
      });
    },
    itemsOf: (collection) => collection.products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: notAmongLast20,
    onAnswer: (collection, { wasEmpty }) => wasEmpty && setActivity(collection),
  });

  // The choice has to change before startOver, whose request reads it afresh.
  function toggle(term: string) {
    choices.toggle('FILTER_TERMS', term);
    list.pages.items = [];
    list.startOver();
  }

  const productType = activity?.product_type;
  // Without a product type, as before the first answer, there are no categories to show.
  const categories: Categories | undefined = productType
    ? {
        terms: getCategoryTerms(productType === 'accessory' ? 'accessory' : 'clothing'),
        chosen: getChosen(),
        toggle,
      }
    : undefined;
  return { activity, list, categories, getFilters };
}
