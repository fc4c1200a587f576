/*
 * Asks for the similar products and the sizes by the id in the route, and shows both in one list
 * whose header is the product itself. The header shows at once from the route's own item, and only
 * the part below it waits for the answer. Views and presses are reported under two columns, one
 * for the product and one for the similar ones.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_SIMILAR_PRODUCTS_INSTOCK } from '@/api/groups/products';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { WaitingProducts } from '@/common/products/list/WaitingProducts';
import { AllLoadedFooter, ProductList } from '@/common/products/ProductListKit';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import {
  updateViewableItemStatus,
  viewableSingleRecord,
} from '@/common/viewability/viewabilityTracker';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { OutstockProductHeader } from './OutstockProductHeader';

const readProduct = (data: ResultOf<typeof QUERY_SIMILAR_PRODUCTS_INSTOCK>) => data.product;

/** A product that isn't on the shelf now, over similar ones that are. */
export default function ProductOutstock({ navigation, route }: ScreenProps<'ProductOutstock'>) {
  const product = route.params.item;
  const { id } = product;
  const answer = useNeededAnswer(
    SERVICE_TYPES.products.QUERY_SIMILAR_PRODUCTS_INSTOCK,
    readProduct,
    { id },
    true,
  );
  // Empty both before the answer and when nothing similar exists. The list's empty part tells them
  // apart by answer.found: it shows the waiting state before, and nothing after.
  const similar = answer.found?.similar_products ?? [];

  // Tied to the id, so a new render doesn't report the same product's view again.
  useEffect(() => {
    viewableSingleRecord({ id, column: Column.OutstockProduct });
  }, [id]);

  const open = (item: KnownProduct, column: Column) =>
    navigation.push('Details', { item, column, hasFeedAnimation: true });

  // The product stands in the header and not in the list's data, so its press is recorded here by
  // hand, under its own column.
  function openOwnPage() {
    const column = Column.OutstockProduct;
    open(product, column);
    updateViewableItemStatus(id, { id, pushToDetail: true }, { column });
  }

  // For the list's reports and for opening its items. The footer appears from three similar
  // products on.
  const column = Column.OutstockSimilarProduct;
  return (
    <TitledScreen title={product.title}>
      <ProductList
        data={similar}
        isViewableFeed
        isViewableImageAnimated
        getReportData={(index) => ({ variables: { id }, column, router: route.name, index })}
        didSelectedItem={(item) => open(item, column)}
        ListHeaderComponent={
          <OutstockProductHeader
            product={product}
            sizes={answer.found?.product_sizes}
            onPress={openOwnPage}
          />
        }
        ListEmptyComponent={
          answer.found ? null : <Awaited answer={answer} waiting={<WaitingProducts />} />
        }
        ListFooterComponent={similar.length > 2 ? <AllLoadedFooter /> : null}
      />
    </TitledScreen>
  );
}
