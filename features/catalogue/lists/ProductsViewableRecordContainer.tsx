/*
 * Lists the products that the customer has viewed, page by page. The first request copies the ids
 * from the customer store into a ref, and later pages and reports use that copy, so the paging
 * stays steady while the store changes. Signing in starts the list over.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { onlyOnce, untilEmpty } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ListEmpty, ListFooter } from '@/common/products/list/ListStates';
import { openProduct } from '@/common/products/list/openListItem';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { ProductList } from '@/common/products/ProductListKit';
import { ask } from '@/common/requests/ask';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';

const column = Column.ProductsViewableRecord;

export default observer(function ProductsViewableRecordContainer({
  navigation,
  route,
}: ScreenProps<'ProductsViewableRecord'>) {
  // Read with the first page only: opening a product from here reorders them.
  const ids = useRef<string[]>([]);
  // Sends the same ids twice, as the filter and as `input_back_product_ids`. With nothing viewed,
  // both are empty arrays and the request still goes out.
  const getVariables = (page: number) => ({
    filters: { ids: ids.current, page },
    input_back_product_ids: ids.current,
  });

  const list = usePagedList({
    request(page) {
      // Must come before `getVariables`, which reads the ref in the next line. A ref changes at
      // once, where React's state would still hold the old ids in this call. The spread makes a
      // separate array, so later changes to the store's list don't reach it.
      if (page === 1) ids.current = [...rootStores.currentCustomerStore.viewableProductIds];
      return ask(SERVICE_TYPES.products.QUERY_PRODUCTS, getVariables(page));
    },
    itemsOf: (data) => data.product_hybrid?.products,
    hasMore: untilEmpty,
    dropRepeats: onlyOnce,
  });
  useSignInChange({ onSignIn: () => list.startOver() });
  const onViewableItems = useViewableItems();

  return (
    <TitledScreen title="浏览记录">
      <ProductList
        data={list.items}
        route={route}
        isViewableFeed
        isViewableImageAnimated
        didSelectedItem={(product) => openProduct(navigation, product, column)}
        getReportData={(index) => ({
          variables: getVariables(list.page - 1),
          column,
          index,
          router: route.name,
        })}
        onViewableItems={onViewableItems}
        onEndReached={list.loadMore}
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
    </TitledScreen>
  );
});
