/*
 * Draws the accessory tab: it empties the shared accessory store on mount, fills it page by page
 * through a paged loader, and hands both to ProductsTabList with a header and item handling of its
 * own. Choices made in the filter panel come back through an event, not as a return value. They go
 * into the store first, since each request reads its filters from there. Signing in or out and a
 * new membership start the list over as well.
 */
import { useLayoutEffect } from 'react';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { storePages } from '@/common/paging/storePages';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedLoader } from '@/common/paging/usePagedLoader';
import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { showFilterPanel } from '@/common/products/filters/showFilterPanel';
import { openProduct } from '@/common/products/list/openListItem';
import { ProductListHeader } from '@/common/products/ProductListKit';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import { ProductsTabList } from './ProductsTabList';
import { askAccessories, getAccessoryVariables } from './tabQueries';

export default function ProductsAccessoryContainer({ navigation }: ScreenProps<'Accessory'>) {
  const store = rootStores.productsAccessoryStore;
  const scroll = useListScroll();

  // Runs before the paint, so products that an earlier mount left in the shared store don't flash
  // up.
  useLayoutEffect(() => store.resetProducts(), [store]);
  const pages = storePages(store, () => store.products, store.addProducts);
  const list = usePagedLoader(pages, { request: askAccessories, scroll });

  useEvent('filtersSaved', (saved) => {
    // The clothing list listens to the same event and picks out its own name likewise.
    if (saved.list !== 'accessories') return;
    store.applyPanelFilters(saved.filters);
    list.startOver();
  });
  // A member's lists are other ones than a visitor's.
  useEvent('planBought', ({ isNewMember }) => isNewMember && list.startOver());

  // Empties the store too, so the former customer's products don't stay while the new answer is
  // under way. The events above leave the products alone.
  function startOver() {
    store.resetProducts();
    list.startOver();
  }
  useSignInChange({ onSignIn: startOver, onSignOut: startOver });

  const openFilterView = () =>
    showFilterPanel({
      name: 'products',
      data: { productType: 'accessory', filters: getChosenFilters(store) },
    });

  // ProductsTabList calls this inside an Observer. The filters read here are tracked there, as
  // this component is no observer itself.
  const renderFilters = () => (
    <ProductListHeader
      filterType="accessory"
      filters={getChosenFilters(store)}
      updateFilters={store.updateFilters}
      onRefresh={list.startOver}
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
