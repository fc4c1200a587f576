/*
 * Shows a cursor-paged feed of restocked products in sections, each under its own sticky heading.
 * Loaded entries pass through `layOutJustInStock`, which gives each list position an item, a
 * section kind and an index. Headings, reports and taps all look positions up in that layout, so
 * it must be the same one that feeds `data`.
 */
import { observer } from 'mobx-react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { defaultColumns } from '@/common/products/list/gridGeometry';
import { AllLoadedFooter, ProductList } from '@/common/products/ProductListKit';
import { ask } from '@/common/requests/ask';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { pickSizeForTote } from '@/features/tote-cart/kit/ToteCartActions';
import { rootStores } from '@/stores';
import { JustInStockHeading } from './JustInStockHeading';
import { isStockEntry, layOutJustInStock, SECTION_COLUMNS } from './layOutJustInStock';

export default observer(function JustInStockContainer({
  navigation,
  route,
}: ScreenProps<'JustInStock'>) {
  const scroll = useListScroll();
  const list = usePagedList({
    // The page number is ignored: `inner_page` is the cursor that `cursorOf` took from the answer
    // before.
    request: async (_page, inner_page) => {
      const { QUERY_PRODUCT_JUST_IN_STOCK } = SERVICE_TYPES.products;
      const data = await ask(QUERY_PRODUCT_JUST_IN_STOCK, { inner_page, per_page: 20 });
      return data.product_just_in_stock;
    },
    itemsOf: (feed) => feed.items?.filter(isStockEntry),
    cursorOf: (feed) => feed.next_inner_page,
    // Asks the feed, not the items: `isStockEntry` may filter entries out, so a short or empty
    // page doesn't mean the end.
    hasMore: (_items, feed) => !!feed.next_inner_page,
    scroll,
  });

  const places = layOutJustInStock(list.items, defaultColumns());
  // A position outside the layout falls back to the hot rental column, so a report or a tap still
  // has one.
  const columnAt = (position: number) => SECTION_COLUMNS[places[position]?.kind ?? 'hot_rental'];
  const getReportData = (position: number) => ({
    column: columnAt(position),
    index: places[position]?.index,
    router: route.name,
  });

  const { items, isMore } = list;
  function renderHeading(position: number) {
    const { kind, isHeading } = places[position] ?? {};
    // Only positions that the layout marks as headings get one; the others return null.
    if (!kind || !isHeading) return null;
    return (
      <JustInStockHeading
        kind={kind}
        hasProducts={items.some((entry) => entry.kind === kind)}
        isAwaited={isMore && items.length === 0}
      />
    );
  }

  return (
    <TitledScreen title="刚刚返架">
      {list.status === 'failing' ? (
        <Awaited answer={list} />
      ) : (
        <ProductList
          {...scroll.binding}
          data={places.map(({ item }) => item)}
          route={route}
          renderStickyHeaders={renderHeading}
          addShoppingCarButton={!!rootStores.currentCustomerStore.displayCartEntry}
          didSelectedItem={(item, position) =>
            navigation.push('Details', { item, column: columnAt(position) })
          }
          getReportData={getReportData}
          toteCartAddProduct={(product, position) =>
            pickSizeForTote(product, navigation, getReportData(position))
          }
          onEndReached={list.loadMore}
          ListFooterComponent={<AllLoadedFooter isMore={list.isMore} />}
        />
      )}
    </TitledScreen>
  );
});
