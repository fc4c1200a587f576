import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { Column } from '@/common/viewability/Column';
import { EmptyState } from '@/features/payments/kit/EmptyState';
import { rootStores } from '@/stores';
import type { CartLine } from '@/stores/orders/MallStore';
import { CartNavigationBar } from './CartNavigationBar';
import { CartOffers } from './CartOffers';
import { CartVisit } from './CartVisit';
import { MallCartBottomBar } from './MallCartBottomBar';
import { MallCartInvalidItems } from './MallCartInvalidItems';
import { MallCartItem } from './MallCartItem';
import { passGiftGate } from './passGiftGate';

export default observer(function MallShoppingCartContainer({
  navigation,
}: ScreenProps<'MallShoppingCart'>) {
  const { mallStore } = rootStores;
  const [cart] = useState(
    () =>
      new CartVisit({
        isInFront: () => navigation.isFocused(),
        onOrder: () => passGiftGate(navigation),
      }),
  );

  useFocusEffect(cart.enter);
  useEffect(() => cart.loadCouponPlan(), [cart]);
  useEvent('mallOrderRefused', ({ code }) => {
    if (code === 'product_item_gift_not_found') mallStore.updateSelectedGiftProducts(null);
    cart.load();
  });
  useEvent('mallOrderCreated', () => {
    cart.load();
    mallStore.reset();
  });
  useEvent('mallCouponsReceived', () => {
    cart.load();
    cart.loadCouponPlan();
  });

  function openProduct({ product: item }: CartLine) {
    if (item) navigation.push('MallProductDetails', { item, column: Column.MallShoppingCart });
  }

  const hasLines = mallStore.cartItemLength > 0;
  const emptyView = cart.isLoading ? (
    <Spinner style={styles.spinner} />
  ) : (
    <EmptyState
      picture={require('@/assets/images/mall/empty_cart.svg')}
      pictureStyle={styles.emptyPicture}
      text="还没有添加任何商品"
    />
  );

  return (
    <SafeAreaView style={styles.screen}>
      <CartNavigationBar cart={cart} onBack={navigation.goBack} />
      <View style={styles.content}>
        <FlatList
          testID="mall-cart"
          data={mallStore.cart_items.slice()}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <MallCartItem item={item} cart={cart} onOpen={openProduct} />}
          ListHeaderComponent={<CartOffers navigation={navigation} />}
          ListFooterComponent={<MallCartInvalidItems cart={cart} />}
          ListEmptyComponent={hasLines ? null : emptyView}
        />
      </View>
      {hasLines && <MallCartBottomBar cart={cart} />}
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.wash },
  spinner: { alignSelf: 'center', marginTop: 140 },
  emptyPicture: { width: 140, height: 140 },
});
