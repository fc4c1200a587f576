/*
 * Draws the clothing tab, whose header and season offer depend on whether the customer is a
 * subscriber. useClothingList owns the loading and the fit-first switch, while this component
 * passes the switch's state to the header, the filter panel and the report data. Choices from the
 * panel don't return here: the hook hears them as an event and reloads.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { showFilterPanel } from '@/common/products/filters/showFilterPanel';
import {
  NonMemberProductListHeader,
  ProductClothingHeader,
} from '@/common/products/ProductListKit';
import { offerSeasonGuide } from '@/common/products/season/offerSeasonGuide';
import { rootStores } from '@/stores';
import { getClothingColumn, openClothingItem } from './clothingItems';
import { ListAdvisorBanner } from './ListAdvisorBanner';
import { ProductsTabList } from './ProductsTabList';
import { getClothingVariables } from './tabQueries';
import { useClothingList } from './useClothingList';

export default observer(function ProductsClothingContainer({
  navigation,
}: ScreenProps<'Clothing'>) {
  const { productsClothingStore: store, currentCustomerStore: customer } = rootStores;
  const scroll = useListScroll();
  // The hook starts the list over by itself when the city, the plan or the question changes, so
  // nothing here has to watch for that.
  const { list, fitFirst, toggleFitFirst } = useClothingList(navigation, scroll);
  // Depends on isSubscriber alone, so a customer who subscribes while the tab is mounted gets the
  // offer then, and other redraws don't repeat it.
  useEffect(
    () => (customer.isSubscriber ? offerSeasonGuide('Clothing') : undefined),
    [customer.isSubscriber],
  );

  // The switch's state travels along because the panel can change it. On saving, the hook compares
  // the returned value with its own to choose between a plain reload and a toggle.
  const openFilterView = () =>
    showFilterPanel({
      name: 'products',
      data: { productType: 'clothing', filters: getChosenFilters(store) },
      isOnFitFirstSwitch: fitFirst.isOn,
    });

  // Both headers take the same props. Changing from one to the other mounts a new header, so state
  // kept inside the old one is lost.
  const FilterHeader = customer.isSubscriber ? ProductClothingHeader : NonMemberProductListHeader;
  const renderFilters = () => (
    <FilterHeader
      navigation={navigation}
      filterType="clothing"
      filters={getChosenFilters(store)}
      updateFilters={store.updateFilters}
      onRefresh={list.startOver}
      openFilterView={openFilterView}
      isOnFitFirstSwitch={fitFirst.isOn}
      onToggleFitFirstSwitch={toggleFitFirst}
    />
  );

  return (
    <>
      <ProductsTabList
        navigation={navigation}
        list={list}
        scroll={scroll}
        store={store}
        bannerType="clothing_list_top"
        renderFilters={renderFilters}
        estimatedHeaderLength={224}
        openFilterView={openFilterView}
        didSelectedItem={(item) => openClothingItem(navigation, item)}
        describeItem={(index) => ({
          variables: getClothingVariables(list.page - 1, fitFirst.isOn),
          column: getClothingColumn(list.items[index]),
        })}
      />
      <ListAdvisorBanner navigation={navigation} list={list} />
    </>
  );
});
