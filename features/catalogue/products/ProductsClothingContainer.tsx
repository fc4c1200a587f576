import { useFocusEffect } from '@react-navigation/native';
import { Observer, observer } from 'mobx-react';
import type { ScreenProps } from '../../../common/navigation/ScreenProps';
import { afterInteractions } from '../../../common/platform/afterInteractions';
import { rootStores } from '../../../stores';
import { getChosenFilters } from '../kit/filters/getChosenFilters';
import { showFilterPanel } from '../kit/filters/showFilterPanel';
import { useListScroll } from '../kit/list/useListScroll';
import {
  NonMemberProductListHeader,
  ProductClothingHeader,
  ProductsListCollection,
} from '../kit/ProductListKit';
import { showSeasonGuide } from '../kit/season/showSeasonGuide';
import { getClothingColumn, openClothingItem } from './clothingItems';
import { ListAdvisorBanner } from './ListAdvisorBanner';
import { ProductsTabList } from './ProductsTabList';
import { getClothingVariables } from './tabQueries';
import { useClothingList } from './useClothingList';

const offerSeasonGuide = () =>
  afterInteractions(() => {
    if (rootStores.currentCustomerStore.isSubscriber) showSeasonGuide();
  });

export default observer(function ProductsClothingContainer({
  navigation,
  route,
}: ScreenProps<'Clothing'>) {
  const { productsClothingStore: store, currentCustomerStore: customer } = rootStores;
  const scroll = useListScroll();
  const { list, fitFirst, toggleFitFirst } = useClothingList(navigation, scroll);
  useFocusEffect(offerSeasonGuide);

  const openFilterView = () =>
    showFilterPanel({
      name: 'products',
      data: { productType: 'clothing', filters: getChosenFilters(store) },
      isOnFitFirstSwitch: fitFirst.isOn,
    });

  const FilterHeader = customer.isSubscriber ? ProductClothingHeader : NonMemberProductListHeader;
  // A chip redraws the header alone: the grid waits for the answer.
  const renderFilters = () => (
    <FilterHeader
      navigation={navigation}
      filterType="clothing"
      filters={getChosenFilters(store)}
      secondFilterTerms={[...store.secondFilterTerms]}
      updateFilters={store.updateFilters}
      onRefresh={list.reload}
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
        header={
          <>
            <ProductsListCollection
              bannerType="clothing_list_top"
              navigation={navigation}
              route={route}
            />
            <Observer>{renderFilters}</Observer>
          </>
        }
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
