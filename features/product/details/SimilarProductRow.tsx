/*
 * Draws the similar products as items of the product page's list: a heading that asks for them,
 * and rows of cards. A row works out the size of its cells and hands each card its position in the
 * whole grid, which comes back through `getReportData` for tracking. A tap opens another product
 * page and reports the visit under the id of the page it came from.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductCard } from '@/common/products/card/ProductCard';
import { getCellHeight } from '@/common/products/list/gridGeometry';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Column } from '@/common/viewability/Column';
import { SIMILAR_COLUMNS } from '@/common/viewability/getProductDetailChanges';
import { getStockStatus, updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import { rootStores } from '@/stores';
import type { SimilarRow } from './getPageRows';
import { ProductDetailKit as Kit } from './ProductDetailKit';
import type { SimilarProduct } from './ProductPage';
import type { PageProps } from './useProductPage';

const column = Column.SimilarProducts;

/** The heading, which asks for the products when the list first draws it. */
export const SimilarProductsLoader = observer(({ page }: Pick<PageProps, 'page'>) => {
  // The arrow passes on what `askForSimilarProducts` returns, and React takes that as the effect's
  // cleanup, so it must be a function or nothing.
  useEffect(() => page.askForSimilarProducts(), [page]);
  return <Kit.SimilarProducts data={page.similarProducts} />;
});

export const SimilarProductRow = observer((props: PageProps & { row: SimilarRow }) => {
  const { page, navigation, route, row } = props;
  const { isSubscriber } = rootStores.currentCustomerStore;
  // The cells of a full row share the whole 375 scaled units. Their height depends on
  // `isSubscriber` too, so both must be given the same value as the card.
  const width = scaleSize(375) / SIMILAR_COLUMNS;
  const cell = { width, height: getCellHeight(width, isSubscriber) };

  const getReportData = (index: number) => ({
    variables: { id: page.productId },
    column,
    index,
    router: route.name,
  });

  // Pushed, so the present page stays beneath and she can come back to it.
  function open(item: SimilarProduct, index: number) {
    const { id } = item;
    navigation.push('Details', { item, column, inSwap: page.canSwap });
    const stock = getStockStatus(null, item, true);
    updateViewableItemStatus(id, { id, pushToDetail: true }, { ...getReportData(index), stock });
  }

  // The index counts through the grid and not the row: with 2 columns, place 1 in the row of index
  // 3 gives 2 × 3 + 1 = 7.
  return (
    <View style={styles.row}>
      {row.items.map((product, place) => (
        <ProductCard
          key={place}
          product={product}
          currentKey={product.id}
          index={SIMILAR_COLUMNS * row.index + place}
          style={cell}
          isSubscriber={isSubscriber}
          getReportData={getReportData}
          didSelectedItem={open}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.ground },
});
