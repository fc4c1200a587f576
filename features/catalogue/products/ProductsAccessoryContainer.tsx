import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { storePages } from '@/common/paging/storePages';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedLoader } from '@/common/paging/usePagedLoader';
import { FILTER_EVENTS } from '@/common/products/filters/FILTER_EVENTS';
import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { showFilterPanel } from '@/common/products/filters/showFilterPanel';
import { openProduct } from '@/common/products/list/openListItem';
import { ProductListHeader } from '@/common/products/ProductListKit';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { PanelFilters } from '@/stores/catalogue/applyPanelFilters';
import { ProductsTabList } from './ProductsTabList';
import { askAccessories, getAccessoryVariables } from './tabQueries';

type RefreshEvent = { filters?: PanelFilters } | undefined;

export default function ProductsAccessoryContainer({ navigation }: ScreenProps<'Accessory'>) {
  const store = rootStores.productsAccessoryStore;
  const scroll = useListScroll();

  useLayoutEffect(() => store.resetProducts(), [store]);
  const pages = storePages(store, () => store.products, store.addProducts);
  const list = usePagedLoader(pages, { request: askAccessories, onReplace: scroll.returnToTop });

  useDeviceEvent<RefreshEvent>(FILTER_EVENTS.onRefreshProductsAccessory, (event) => {
    store.applyPanelFilters(event?.filters ?? {});
    list.reload();
  });

  function startOver() {
    list.restart();
    store.resetProducts();
  }
  useSignInChange({ onSignIn: startOver, onSignOut: startOver });

  const openFilterView = () =>
    showFilterPanel({
      name: 'products',
      data: { productType: 'accessory', filters: getChosenFilters(store) },
    });

  const renderFilters = () => (
    <ProductListHeader
      filterType="accessory"
      filters={getChosenFilters(store)}
      updateFilters={store.updateFilters}
      onRefresh={list.reload}
      openFilterView={openFilterView}
    />
  );

  return (
    <ProductsTabList
      navigation={navigation}
      list={list}
      scroll={scroll}
      store={store}
      bannerType="accessory_list_top"
      renderFilters={renderFilters}
      estimatedHeaderLength={180}
      openFilterView={openFilterView}
      didSelectedItem={(product) => openProduct(navigation, product, Column.Accessory)}
      describeItem={() => ({
        variables: getAccessoryVariables(list.page - 1),
        column: Column.Accessory,
      })}
    />
  );
}
