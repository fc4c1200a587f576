/*
 * Shows the new-arrival feed, which mixes products, collections and customer photos in one list.
 * useNewArrivals supplies the entries and the paging, and the list, its empty state and its footer
 * all read from that. A tap is sent on by the kind of entry.
 */
import { observer } from 'mobx-react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { isCollection, isCustomerPhoto } from '@/common/products/list/ListItem';
import { ListEmpty, ListFooter } from '@/common/products/list/ListStates';
import {
  getProductRoute,
  openCollection,
  openCustomerPhoto,
} from '@/common/products/list/openListItem';
import { ProductList } from '@/common/products/ProductListKit';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import { type FeedEntry, useNewArrivals } from './useNewArrivals';

const column = Column.NewArrivalCollection;

export default observer(function NewArrivalHomeDetailContainer({
  navigation,
  route,
}: ScreenProps<'NewArrivalHomeDetail'>) {
  // One scroll object goes both to the paging and to the drawn list, so that the two work on the
  // same position.
  const scroll = useListScroll();
  const list = useNewArrivals(scroll);

  function open(item: FeedEntry) {
    // Read at the tap and not while drawing, so it is her present status that counts.
    const { isSubscriber } = rootStores.currentCustomerStore;
    // Both checks come first, as what passes them is taken for a product. A product's route
    // depends on the item for a subscriber and is Details for everyone else.
    if (isCollection(item)) openCollection(navigation, item, column);
    else if (isCustomerPhoto(item)) openCustomerPhoto(navigation, item);
    else
      navigation.push(isSubscriber ? getProductRoute(item) : 'Details', {
        item,
        column,
      });
  }

  return (
    <TitledScreen title="精品穿搭">
      <ProductList
        {...scroll.binding}
        data={list.items}
        route={route}
        isNewArrival
        isVisibleSeason
        didSelectedItem={open}
        getReportData={(index) => ({ column, index, router: route.name })}
        onEndReached={list.loadMore}
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
    </TitledScreen>
  );
});
