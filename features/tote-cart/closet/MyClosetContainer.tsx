/*
 * Shows the wish closet as a screen of its own, with its products and filter choices kept in the
 * shared closetStore. The store is emptied on entry and again on leaving, and in between
 * storePages lets the list's loader write to it. The counts for the card of perfect scores are
 * loaded separately, and fetched again after a sign-in or a change in that closet.
 */
import { observer } from 'mobx-react';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { storePages } from '@/common/paging/storePages';
import { ListEmpty } from '@/common/products/list/ListStates';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { ToteCartButton } from '../kit/ToteCartButton';
import { ClosetList } from './ClosetList';
import { type ClosetPage, closetLists } from './closetLists';
import { EmptyClosetView } from './EmptyClosetView';
import { useClosetList } from './useClosetList';
import { usePerfectClosetStats } from './usePerfectClosetStats';

function forgetList() {
  const { closetStore } = rootStores;
  closetStore.resetFilter();
  closetStore.refreshProducts();
  closetStore.cleanProducts();
}

export default observer(function MyClosetContainer({ navigation }: ScreenProps<'Closet'>) {
  const { closetStore, currentCustomerStore: customer } = rootStores;
  // A layout effect runs ahead of ordinary ones, so products and filters left in the store are
  // gone before those start. The same function is the cleanup.
  useLayoutEffect(() => {
    forgetList();
    return forgetList;
  }, []);

  // Products are read through a function, so the current ones are seen at each call. A page whose
  // products are null adds nothing.
  const pages = storePages(
    closetStore,
    () => closetStore.products,
    ({ products }: ClosetPage) => closetStore.addProducts(products ?? []),
  );
  const closet = useClosetList(closetLists.wish, { state: { choices: closetStore, pages } });
  const { stats, count } = usePerfectClosetStats();
  useSignInChange({ onSignIn: count });
  useEvent('perfectClosetChanged', count);

  // A filter can also leave the list empty, so once one was clicked the plain empty state is shown
  // instead of the invitation.
  const { list, isClickedFilter } = closet;
  // Only an answered page can say that she has no wishes.
  const empty =
    list.isAnswered && !isClickedFilter ? (
      <EmptyClosetView showTitle={!!stats?.product_count} />
    ) : (
      <ListEmpty list={list} />
    );

  // Without an id or a subscription she gets the invitation at once. The hooks above run all the
  // same, since React needs them in the same order on each render.
  return (
    <TitledScreen
      title="愿望衣橱"
      rightBarButtonItem={<ToteCartButton navigation={navigation} style={styles.cart} />}
    >
      {customer.id || customer.isSubscriber ? (
        <ClosetList closet={closet} stats={stats} empty={empty} />
      ) : (
        <EmptyClosetView />
      )}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  cart: { alignSelf: 'flex-end', marginRight: 22 },
});
