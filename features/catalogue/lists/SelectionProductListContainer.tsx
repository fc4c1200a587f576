/*
 * Shows the products behind one search slot of the swap screen, loaded in a single request. Of the
 * slot, the id goes into the request, the name becomes the title and the slug picks the column
 * that reports and opened products carry.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { ListEmpty, ListFooter } from '@/common/products/list/ListStates';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import { ProductList, ScrollToTopButton } from '@/common/products/ProductListKit';
import { ask } from '@/common/requests/ask';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';

export interface SelectionParams {
  /** A search slot of the swap screen. */
  item: { id: number; name?: string | null; slug?: string | null };
}

/**
 * Maps a slot's slug to its tracking column. A slug that isn't listed here is counted under the
 * next-week column.
 */
const COLUMNS: Record<string, Column> = {
  same_city: Column.ToteSwapCollectionCity,
  same_constellation: Column.ToteSwapCollectionConstellation,
  same_age_range: Column.ToteSwapCollectionAge,
  same_occupation: Column.ToteSwapCollectionOccupation,
  same_style_shape: Column.ToteSwapCollectionShape,
};

export default observer(function SelectionProductListContainer({
  navigation,
  route,
}: ScreenProps<'SelectionProducts'>) {
  const { id, name, slug } = route.params.item;
  // A missing slug takes the same way as an unknown one: the lookup gives undefined, and `??`
  // supplies the default.
  const column = COLUMNS[slug ?? ''] ?? Column.ToteSwapCollectionNextWeek;
  const scroll = useListScroll();
  const list = usePagedList({
    request: () => ask(SERVICE_TYPES.swap.QUERY_SWAP_SELECTED_PRODUCTS, { id }),
    itemsOf: (data) => data.products,
    // The request takes no page number, so asking again would bring the same products. Returning
    // false ends the list after the first answer, and so the list below has no `onEndReached`.
    hasMore: () => false,
    scroll,
  });

  return (
    <TitledScreen title={name} hasBottomLine={false}>
      <ProductList
        {...scroll.binding}
        data={list.items}
        route={route}
        didSelectedItem={(item) => navigation.push('Details', { item, inSwap: true, column })}
        getReportData={(index) => ({ variables: { id }, column, index, router: route.name })}
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
      <WhenScrolledPast scroll={scroll} offset={310}>
        <ScrollToTopButton component={scroll} style={styles.toTop} />
      </WhenScrolledPast>
    </TitledScreen>
  );
});

/**
 * The button is placed absolutely, so it floats over the products without taking room from the
 * list.
 */
const styles = StyleSheet.create({
  toTop: { position: 'absolute', right: 40, bottom: 96 },
});
