/*
 * Runs the search behind the results screen: it makes one Search from the route, pages through the
 * answers and reports to analytics. Each request reads the keyword and filter from the Search, and
 * each answer and product tap is noted there. What gathers in it is reported when a chip is
 * toggled and when the screen goes away.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { notOnPageBefore, whileFull } from '@/common/paging/pagingRules';
import type { ListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { Column } from '@/common/viewability/Column';
import type { CardProduct } from '@/stores/product/CardProduct';
import { Search, type SearchKind } from './Search';

const PER_PAGE = 20;

export function useSearchResults(
  { navigation, route }: ScreenProps<'SearchProductResult'>,
  scroll: ListScroll,
) {
  const isMall = route.params?.searchType === 'mall';
  const column = isMall ? Column.SearchMallProducts : Column.SearchProducts;
  // The initializer runs once, so the filter and the counts last from render to render, and later
  // route params don't replace them.
  const [search] = useState(() => new Search(route.params?.keyword ?? '', isMall));
  const getVariables = (page: number) => ({
    page,
    per_page: PER_PAGE,
    keyword: search.keyword,
    filter: search.filter,
  });

  const list = usePagedList({
    request: async (page) =>
      (await ask(SERVICE_TYPES.search.SEARCH_PRODUCTS, getVariables(page))).search_products,
    itemsOf: (answer) => answer.products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: notOnPageBefore,
    pull: 'overtake',
    scroll,
    onAnswer(answer) {
      // Must come before the replace below. That takes the screen away, and the report made then
      // has to know already that she looked up a code.
      search.noteAnswer(answer);
      const item = answer.search_product_code && answer.products?.[0];
      if (!item) return;
      const params = { item, column: Column.SearchProductCodes, hasFeedAnimation: true };
      navigation.replace('Details', params);
    },
  });

  useEffect(() => () => search.report(list.items.length), [search, list]);

  return {
    search,
    list,
    isMall,
    toggleChip(kind: SearchKind, key: string) {
      // The order matters: the report names the old filter with the counts made under it, and the
      // new request has to read the filter after the toggle.
      search.report(list.items.length);
      search.toggle(kind, key);
      list.startOver();
    },
    openProduct(item: CardProduct) {
      search.noteTap();
      if (isMall) navigation.push('MallProductDetails', { item, column });
      else navigation.push('Details', { item, column, hasFeedAnimation: true });
    },
    getReportData: (index: number) => ({
      variables: getVariables(list.page - 1),
      column,
      index,
      router: route.name,
    }),
  };
}
