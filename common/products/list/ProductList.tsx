/*
 * Draws items as a paged grid, normally with rows of one height, and reports what is seen and
 * tapped. Items pass through useFreshGarments, which may swap in newer records, then toRows groups
 * them, and the list works on rows from there on. The props, the cell height and see are kept in
 * latest, where callbacks made once at mount read them. The header's measured height feeds the row
 * offsets, the freshness check and the handle given to the screen.
 */
import { observer } from 'mobx-react';
import { type ReactElement, type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, Dimensions, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { device } from '@/platform/device/device';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import type { AppNavigation } from '../../navigation/AppNavigation';
import type { ListScroller } from '../../paging/KeptJump';
import { PagedFlatList, type PagedFlatListProps } from '../../paging/PagedFlatList';
import type { ProductListHandle } from '../../paging/useListScroll';
import { colors } from '../../theme';
import { ReleaseWhenBuried } from '../../ui/pictures/ReleaseWhenBuried';
import { getCurrentItemKey } from '../../viewability/viewabilityTracker';
import { defaultColumns, getCellHeight } from './gridGeometry';
import type { SharedCellProps } from './ListCell';
import { CARD_OPTIONS, type CardOptions, type HeaderPlace, type ListItem } from './ListItem';
import { ListRow, type Row, toRows } from './ListRow';
import { type ReportProps, reportTap, reportVisibility, VIEWABILITY } from './listReports';
import { useFreshGarments } from './useFreshGarments';

type PassedOn = Pick<
  PagedFlatListProps<Row>,
  | 'onEndReached'
  | 'extraData'
  | 'numColumns'
  | 'ListHeaderComponentStyle'
  | 'stickyHeaderIndices'
  | 'onScroll'
  | 'scrollEventThrottle'
  | 'style'
  | 'contentContainerStyle'
  | 'columnWrapperStyle'
>;

type Drawn<Item> = Exclude<Item, HeaderPlace>;

export interface ProductListProps<Item> extends PassedOn, CardOptions, ReportProps<Item> {
  /**
   * The rows are kept for as long as this array is, so records changed in place need a new
   * extraData to be redrawn.
   */
  data: readonly Item[];
  didSelectedItem?(item: Drawn<Item>, index: number): void;
  toteCartAddProduct?(product: Drawn<Item>, index: number): void;
  onRefresh?(): void;
  refreshing?: boolean;
  getRef?(list: ProductListHandle): void;
  /** For the banners among the items. */
  navigation?: AppNavigation;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  /** Draws the items that have no `__typename`. Rows are then measured. */
  renderStickyHeaders?(index: number): ReactNode;
}

/**
 * Made once for the module, since a component type created during a render would remount the whole
 * list each time.
 */
const AnimatedList = Animated.createAnimatedComponent(PagedFlatList<Row>);

/**
 * A row's key is built from its items' ids and their indexes in the whole list: with two columns,
 * the row that starts at 4 uses 4 and 5.
 */
const keyOf = ({ start, items }: Row) =>
  items.map((item, column) => getCurrentItemKey(item.id, start + column)).join();

/** Rows that aren't measured need no view around them, which the list would redraw every time. */
const BareRow = ({ children }: { children: ReactNode }) => children;

function ProductListView<Item extends ListItem>(props: ProductListProps<Item>) {
  const { data, numColumns = defaultColumns(), renderStickyHeaders } = props;
  const { isSubscriber } = rootStores.currentCustomerStore;
  // Taken once at mount: a window 375 wide with two columns gives 187.5. Without card options a
  // cell is then 328 high for a subscriber and 352 for others.
  const [width] = useState(() => Dimensions.get('window').width / numColumns);
  const height = getCellHeight(width, isSubscriber, props);
  const cellSize = useMemo(() => ({ width, height }), [width, height]);
  // Stays undefined until a header has been laid out, and offsets count that as 0. Being a ref, it
  // changes without a redraw.
  const headerLength = useRef<number>(undefined);
  // The offset is that of the item's row: with a header of 300, two columns and cells 328 high,
  // item 5 lies in row 2, at 956.
  const { items, see } = useFreshGarments(
    data,
    (index) => (headerLength.current ?? 0) + Math.floor(index / numColumns) * height,
  );
  const rows = useMemo(() => toRows(items, numColumns), [items, numColumns]);
  const latest = useLatest({ ...props, height, see });

  // Made once: the cells redraw only when their props change, and the list refuses new callbacks.
  const [stable] = useState(() => ({
    getReportData: (index: number) => latest.current.getReportData?.(index),
    toteCartAddProduct: (product: CardProduct, index: number) =>
      latest.current.toteCartAddProduct?.(product as Drawn<Item>, index),
    didSelectedItem(item: ListItem, index: number) {
      latest.current.didSelectedItem?.(item as Drawn<Item>, index);
      reportTap(item, index, latest.current.getReportData);
    },
    onViewableItemsChanged(change: Parameters<typeof reportVisibility>[0]) {
      reportVisibility(change, latest.current);
      // Rows are passed on by the index of their first item, so rows 3 and 4 of two columns become
      // 6 and 8. This happens even when reportVisibility has returned early because another route
      // is in front.
      latest.current.see(change.viewableItems.map(({ item }) => item.start));
    },
    onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // A browser reports no size for a screen that is covered.
      if (layout.width > 0) headerLength.current = layout.height;
    },
    // The index counts rows here, not items. The height comes from latest because this function
    // outlives the render that made it.
    getItemLayout(_data: unknown, index: number) {
      const length = latest.current.height;
      return { index, length, offset: (headerLength.current ?? 0) + index * length };
    },
    handOver(list: ListScroller | null) {
      if (!list) return;
      latest.current.getRef?.({
        scrollToOffset: (target) => list.scrollToOffset(target),
        // A getter, because the header may be measured only after the handle was given out; the
        // cell height below can change later too.
        get headerLength() {
          return headerLength.current;
        },
        get averageCellLength() {
          return latest.current.height;
        },
      });
    },
  }));

  // getReportData is left undefined when the screen gave none, which the stable wrapper by itself
  // would hide.
  const cell: SharedCellProps = {
    style: cellSize,
    numColumns,
    isSubscriber,
    navigation: props.navigation,
    getReportData: props.getReportData && stable.getReportData,
    didSelectedItem: stable.didSelectedItem,
    toteCartAddProduct: stable.toteCartAddProduct,
    ...Object.fromEntries(CARD_OPTIONS.map((name) => [name, props[name]])),
  };

  // The list isn't told of numColumns, as its data are already rows. With renderStickyHeaders it
  // gets neither computed offsets nor BareRow, since the heights of those rows aren't known
  // beforehand. At first it draws enough rows for four items: two rows of two, or one of four.
  return (
    <ReleaseWhenBuried>
      <AnimatedList
        scrollerRef={stable.handOver}
        testID="product-list"
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item: row }) => (
          <ListRow
            {...row}
            cell={cell}
            extraData={props.extraData}
            style={props.columnWrapperStyle}
            renderStickyHeaders={renderStickyHeaders}
          />
        )}
        getItemLayout={renderStickyHeaders ? undefined : stable.getItemLayout}
        CellRendererComponent={renderStickyHeaders ? undefined : BareRow}
        stickyHeaderIndices={props.stickyHeaderIndices}
        ListHeaderComponent={
          props.ListHeaderComponent && (
            <View
              style={[styles.header, props.ListHeaderComponentStyle]}
              onLayout={stable.onHeaderLayout}
            >
              {props.ListHeaderComponent}
            </View>
          )
        }
        ListFooterComponent={props.ListFooterComponent}
        ListEmptyComponent={props.ListEmptyComponent}
        refreshing={props.refreshing}
        onRefresh={props.onRefresh}
        onEndReached={props.onEndReached}
        onViewableItemsChanged={stable.onViewableItemsChanged}
        viewabilityConfig={VIEWABILITY}
        onScroll={props.onScroll}
        scrollEventThrottle={props.scrollEventThrottle ?? 16}
        initialNumToRender={Math.ceil(4 / numColumns)}
        maxToRenderPerBatch={2}
        windowSize={7}
        removeClippedSubviews={device.os === 'android'}
        overScrollMode="always"
        style={[styles.list, props.style]}
        contentContainerStyle={props.contentContainerStyle}
      />
    </ReleaseWhenBuried>
  );
}

/** The app's one product grid. It doesn't fetch: its screen hands it the items. */
export const ProductList = observer(ProductListView);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.ground },
  header: { backgroundColor: colors.white },
});
