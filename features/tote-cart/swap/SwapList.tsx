/*
 * Shows the products she can swap in, as a paged list with filters, for clothing, accessories or
 * an occasion. The kind supplies what differs between the three. A change of filters starts the
 * list over, and each page request is built from the current choices. The same variables feed the
 * reports, so those carry the filters of the list.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { whileFull } from '@/common/paging/pagingRules';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { translateTerms } from '@/common/products/filters/translateTerms';
import { useListFilters } from '@/common/products/filters/useListFilters';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import {
  ButtonFilters,
  ProductList,
  ProductListHeader,
  ScrollToTopButton,
} from '@/common/products/ProductListKit';
import { ask } from '@/common/requests/ask';
import type { CardProduct } from '@/stores/product/CardProduct';
import { getReportVariables } from '../closet/getReportVariables';
import { getSwapVariables, PER_PAGE, type SwapListKind, swapLists } from './swapLists';

/**
 * As an observer it renders again when the MobX state it reads changes.
 */
const SwapList = observer(({ kind }: { kind: SwapListKind }) => {
  const { productType, column } = kind;
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  const scroll = useListScroll();
  // Turns true at the first reload by a filter and stays so. A ref, so that a request started
  // right after the change already reads the new value, without waiting for a render.
  const wasFiltered = useRef(false);
  // Read once, at the first render, so the starting occasion stays the same for as long as this
  // list is mounted.
  const [firstOccasionId] = useState(() => kind.getFirstOccasion?.());

  const { choices, headerProps, barProps } = useListFilters({
    name: kind.panelName,
    productType,
    list: kind.list,
    defaultTerm: kind.defaultTerm,
    firstOccasionId,
    // Uses list, which is declared further down, so it must not run while useListFilters is still
    // being called. The flag is set before the list starts over, so that the new request sees it.
    reload() {
      wasFiltered.current = true;
      list.startOver();
    },
  });
  // Shared by the requests and the reports. Build both from here, or the reports may name other
  // filters than those asked for.
  const getVariables = (page: number) => getSwapVariables(kind, choices, page, wasFiltered.current);
  const list = usePagedList<{ products: CardProduct[] | null }, CardProduct>({
    request: (page) => ask(SERVICE_TYPES.swap.QUERY_SWAP_FILTERED_PRODUCTS, getVariables(page)),
    itemsOf: (data) => data.products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: kind.dropRepeats,
    scroll,
  });
  // The home tab's occasions aren't among the filter terms: their chip would read "942".
  const hasChip = !firstOccasionId || translateTerms(firstOccasionId) !== firstOccasionId;

  function open(item: CardProduct) {
    // Push opens a new Details screen even when one is already in the stack.
    navigation.push('Details', { item, inSwap: true, column });
  }

  // The header scrolls away with the products; the floating filters take over past the kind's own
  // offset.
  return (
    <View style={styles.page}>
      <ProductList
        {...scroll.binding}
        data={list.items}
        route={route}
        didSelectedItem={open}
        getReportData={(index) => ({
          variables: getReportVariables(getVariables(list.page - 1).filters, choices),
          column,
          index,
          router: route.name,
        })}
        onEndReached={list.loadMore}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
        ListHeaderComponent={<ProductListHeader {...headerProps} filterType={productType} />}
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
      <WhenScrolledPast scroll={scroll} offset={kind.filtersFloatFrom}>
        <ButtonFilters {...barProps} filterId={hasChip ? null : firstOccasionId} />
        <ScrollToTopButton component={scroll} />
      </WhenScrolledPast>
      <ReloadSpinner list={list} />
    </View>
  );
});

/**
 * Each of these mounts its own SwapList, so filters, pages and scroll position aren't shared
 * between them.
 */
export const SwapClothingList = () => <SwapList kind={swapLists.clothing} />;
export const SwapAccessoryList = () => <SwapList kind={swapLists.accessory} />;
export const SwapOccasionList = () => <SwapList kind={swapLists.occasion} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
});
