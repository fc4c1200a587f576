import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QCacheFirst } from '@/api/gateway';
import type { QUERY_SIMILAR_PRODUCTS_INSTOCK } from '@/api/groups/products';
import { restartOnNewParams } from '@/common/navigation/restartOnNewParams';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { AllLoadedFooter, ProductList } from '@/common/products/ProductListKit';
import type { ShownProduct } from '@/common/products/ShownProduct';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';
import {
  updateViewableItemStatus,
  viewableSingleRecord,
} from '@/common/viewability/viewabilityTracker';
import type { Answer } from '@/stores/records';
import { OutstockProductHeader } from './OutstockProductHeader';

/** A product that isn't on the shelf now, over similar ones that are. */
function ProductOutstock({ navigation, route }: ScreenProps<'ProductOutstock'>) {
  const product = route.params.item;
  const { id } = product;
  const [answer, setAnswer] = useState<Answer<
    typeof QUERY_SIMILAR_PRODUCTS_INSTOCK,
    'product'
  > | null>(null);
  const similar = answer?.similar_products ?? [];

  // A failure isn't shown: the header stands alone, and still leads to the product.
  useEffect(() => {
    viewableSingleRecord({ id, column: Column.OutstockProduct });
    QCacheFirst(SERVICE_TYPES.products.QUERY_SIMILAR_PRODUCTS_INSTOCK, { id }, ({ data }) =>
      setAnswer(data.product),
    );
  }, [id]);

  const open = (item: ShownProduct, column: Column) =>
    navigation.push('Details', { item, column, hasFeedAnimation: true });

  function openOwnPage() {
    const column = Column.OutstockProduct;
    open(product, column);
    updateViewableItemStatus(id, { id, pushToDetail: true }, { column });
  }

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
            sizes={answer?.product_sizes}
            onPress={openOwnPage}
          />
        }
        ListFooterComponent={similar.length > 2 ? <AllLoadedFooter /> : null}
      />
    </TitledScreen>
  );
}

export default restartOnNewParams(ProductOutstock);
