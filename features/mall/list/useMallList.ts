/*
 * Joins scroll position, filters and paging into one state for a mall list. Her choices become
 * variables through `getListVariables`, the source requests the pages, and each answer's title and
 * product type go back into `about`, which the filters read in turn.
 */
import { useState } from 'react';
import { onlyOnce } from '@/common/paging/pagingRules';
import { type ListScroll, useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { useListFilters } from '@/common/products/filters/useListFilters';
import { getListVariables, type ListSource, type MallPage } from './listSources';

/** The pages, filters and scroll position of the tab's list or of a collection. */
export function useMallList(
  name: 'mall' | 'mallCollection',
  source: ListSource,
  onReplace: (scroll: ListScroll) => void,
) {
  const scroll = useListScroll();
  /** What the latest answer said about the list. */
  const [about, setAbout] = useState<Omit<MallPage, 'products'>>();
  const { choices, headerProps, barProps } = useListFilters({
    name,
    productType: 'mall',
    list: name,
    collectionProductType: about?.productType,
    // `list` is declared further down, so it may be touched only inside this callback, which must
    // not run during the render.
    reload: () => list.startOver(),
  });
  // Shared by the requests and the list's reports, so both are built from the same choices.
  const getVariables = (page: number) => getListVariables(source, choices, page);
  const list = usePagedList({
    request: (page) => source.request(getVariables(page)),
    itemsOf: (page) => page.products,
    hasMore: source.hasMore,
    dropRepeats: onlyOnce,
    pull: 'overtake',
    scroll,
    onReplace: () => onReplace(scroll),
    onAnswer: ({ title, productType }) => setAbout({ title, productType }),
  });

  return { list, scroll, about, headerProps, barProps, getVariables };
}
