/*
 * The cart screen: it creates the visit that its parts share, and lays out the navigation bar, the
 * list with offers above and disabled lines below, and the bottom bar. Lines live in the mall
 * store, while loading, pricing and ordering go through the visit. Events about orders and coupons
 * make it load or price again. The list is held back until the offers are known or the patience
 * runs out, so that rows don't jump.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN } from '@/api/groups/mall';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { useIsAfter } from '@/common/useIsAfter';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { Column } from '@/common/viewability/Column';
import { EmptyState } from '@/features/payments/kit/EmptyState';
import { WaitingItems } from '@/features/payments/kit/WaitingItems';
import { rootStores } from '@/stores';
import type { CartLine } from '@/stores/orders/MallStore';
import { CartNavigationBar } from './CartNavigationBar';
import { CartOffers } from './CartOffers';
import { CartVisit } from './CartVisit';
import { MallCartBottomBar } from './MallCartBottomBar';
import { MallCartInvalidItems } from './MallCartInvalidItems';
import { MallCartItem } from './MallCartItem';
import { passGiftGate } from './passGiftGate';

/** Offers that came after her garments would push them down. */
const PATIENCE_MS = 3000;

/** Null: she has received all. */
const readPlan = ({
  receive_incentive_operation_plan: plan,
}: ResultOf<typeof QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN>) => ({
  plan: plan?.incentives?.length ? plan : null,
});

export default observer(function MallShoppingCartContainer({
  navigation,
}: ScreenProps<'MallShoppingCart'>) {
  const { mallStore } = rootStores;
  const { found, askAgain: askForCoupons } = useNeededAnswer(
    SERVICE_TYPES.mall.QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN,
    readPlan,
  );
  // Made in the state initialiser, so that one visit lasts as long as the screen. The constructor
  // must not call onOrder, because `cart` isn't set until it returns.
  const [cart] = useState(
    () =>
      new CartVisit({
        isInFront: () => navigation.isFocused(),
        onOrder: () => passGiftGate(navigation, cart.preview),
      }),
  );
  // Runs once, after the first render. If open returns a function, React calls it when the screen
  // goes away.
  useEffect(cart.open, []);
  useReturn(cart.load);

  useEvent('mallOrderRefused', ({ code }) => {
    // The chosen colours and sizes are dropped but the gift itself stays chosen. While the preview
    // still offers that gift, getGiftGate then answers "specify" instead of "checkout".
    if (code === 'product_item_gift_not_found') mallStore.updateSelectedGiftProducts(null);
    cart.load();
  });
  useEvent('mallOrderCreated', cart.load);
  // New coupons change prices and the plan still on offer, not the lines, so the cart itself isn't
  // loaded again.
  useEvent('mallCouponsChanged', () => {
    cart.pricing.askAgain();
    askForCoupons();
  });

  // Kept the same between renders: the rows are observers, which skip a render when their props
  // haven't changed, and a new function would defeat that.
  const openProduct = useCallback(
    ({ product: item }: CartLine) => {
      if (item) navigation.push('MallProductDetails', { item, column: Column.MallShoppingCart });
    },
    [navigation],
  );

  const isLate = useIsAfter(PATIENCE_MS);
  // The list's data are cart_items, but the header, the empty view and the bottom bar go by lines.
  // An empty cart_items alone therefore doesn't bring up the empty picture.
  const hasLines = mallStore.lines.length > 0;
  // The cart may be called empty only once its status is "found". Before that the same place shows
  // the waiting rows or what Awaited makes of the status, with load as the way to ask again.
  const emptyView =
    cart.status !== 'found' ? (
      <Awaited answer={{ status: cart.status, askAgain: cart.load }} waiting={<WaitingItems />} />
    ) : (
      <EmptyState
        picture={require('@/assets/images/mall/empty_cart.svg')}
        pictureStyle={styles.emptyPicture}
        text="还没有添加任何商品"
      />
    );

  // The slice reads the observable array during this render, so added and removed lines are
  // noticed. It also gives FlatList a new array, without which it would see no change in its data.
  return (
    <SafeAreaView style={styles.screen}>
      <CartNavigationBar cart={cart} couponPlan={found?.plan} onBack={navigation.goBack} />
      <View style={styles.content}>
        {cart.areOffersKnown || isLate ? (
          <FlatList
            testID="mall-cart"
            scrollEnabled={!cart.isListHeld}
            data={mallStore.cart_items.slice()}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <MallCartItem item={item} cart={cart} onOpen={openProduct} />}
            // Until the next price they are those of what she has just removed.
            ListHeaderComponent={
              hasLines ? <CartOffers cart={cart} navigation={navigation} /> : null
            }
            ListFooterComponent={<MallCartInvalidItems cart={cart} />}
            ListEmptyComponent={hasLines ? null : emptyView}
          />
        ) : (
          <WaitingItems />
        )}
      </View>
      {hasLines && <MallCartBottomBar cart={cart} />}
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.wash },
  emptyPicture: { width: 140, height: 140 },
});
