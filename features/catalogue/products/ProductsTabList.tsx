/*
 * Lays out a paged product grid with its banner and filter header, its empty, footer and reload
 * states, and the buttons that float over it. The loader supplies the items and is told when the
 * grid is pulled or reaches its end. One scroll object links the grid, the focus hook and the
 * floating buttons. What differs between tabs comes in as props: the store, the banner, the
 * header, and how an item is opened and reported.
 */
import { useRoute } from '@react-navigation/native';
import { Observer, observer } from 'mobx-react';
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { PagedLoader, Pages } from '@/common/paging/PagedLoader';
import type { ListScroll } from '@/common/paging/useListScroll';
import type { ListItem, ListReportData } from '@/common/products/list/ListItem';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { useScrollFocus } from '@/common/products/list/useScrollFocus';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import {
  ButtonFilters,
  ClosetFloatButton,
  ProductList,
  ProductsListCollection,
  ScrollToTopButton,
} from '@/common/products/ProductListKit';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';

/**
 * Data is the answer for one page, Item one entry of the grid. They are separate because an answer
 * may need unpacking by the store first, as with the clothing list's `hybrid` or `products`.
 */
interface Props<Data, Item> {
  navigation: AppNavigation;
  list: PagedLoader<Data, Pages<Data> & { items: readonly Item[] }>;
  /**
   * Must be the object that the loader was given too, or a replaced list would send another scroll
   * to the top.
   */
  scroll: ListScroll;
  /**
   * Serves the floating filter buttons only. The header gets its filters through renderFilters.
   */
  store: FilterChoices;
  /**
   * Taken from the component's own props, so a banner type it doesn't know fails to compile.
   */
  bannerType: ComponentProps<typeof ProductsListCollection>['bannerType'];
  /** Observed on its own, so that a chip redraws the header alone: the grid waits for the answer. */
  renderFilters(): ReactElement;
  /** Counts until the header has been laid out. */
  estimatedHeaderLength: number;
  openFilterView(): void;
  didSelectedItem(item: Item): void;
  /**
   * Gives the part of a report that differs by tab. The index and the route's name are added after
   * it, and would win over equal keys.
   */
  describeItem(index: number): Pick<ListReportData, 'variables' | 'column'>;
}

function ProductsTabListView<Data, Item extends ListItem>(props: Props<Data, Item>) {
  const { navigation, list, scroll } = props;
  const route = useRoute();
  const onViewableItems = useViewableItems();
  useScrollFocus(scroll, list.items);

  // The floating buttons and the reload spinner come after the grid as its siblings, so they are
  // drawn over it and don't scroll away with its content.
  return (
    <View style={styles.page}>
      <ProductList<Item>
        {...scroll.binding}
        data={list.items}
        route={route}
        navigation={navigation}
        isViewableFeed
        isViewableImageAnimated
        didSelectedItem={props.didSelectedItem}
        getReportData={(index) => ({ ...props.describeItem(index), index, router: route.name })}
        onViewableItems={onViewableItems}
        onEndReached={list.loadMore}
        onRefresh={() => list.startOver('pull')}
        refreshing={list.refreshing}
        ListHeaderComponent={
          <>
            <ProductsListCollection
              bannerType={props.bannerType}
              navigation={navigation}
              route={route}
            />
            <Observer>{props.renderFilters}</Observer>
          </>
        }
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
      <WhenScrolledPast scroll={scroll} header offset={props.estimatedHeaderLength}>
        <ButtonFilters productsStore={props.store} openFilterView={props.openFilterView} />
        <ScrollToTopButton component={scroll} />
        <ClosetFloatButton navigation={navigation} />
      </WhenScrolledPast>
      <ReloadSpinner list={list} />
    </View>
  );
}

/** What the clothing and the accessory list both draw: the grid and what floats over it. */
export const ProductsTabList = observer(ProductsTabListView);

const styles = StyleSheet.create({
  page: { flex: 1 },
});
