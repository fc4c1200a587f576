/*
 * Builds the bar of a mall product: customer service, the cart, and buttons that depend on a
 * single state. getMallBarState works that state out from the product, the chosen size and the
 * cart lines in mallStore, and it then settles titles, colours and what a tap calls. The cart
 * entry and both buying buttons go through requireSignIn first, whereas customer service doesn't.
 */
import { observer } from 'mobx-react';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import { getMallBarState } from '../../kit/mall/mallCartRules';
import { Bar, BarButton, BarDivider } from './barParts';
import { CartEntry, type CartIconHandle } from './CartEntry';

/**
 * Keyed by the bar's states, so a new state needs a title here. 'unknown' has none because no
 * button is drawn for it.
 */
const TITLES = {
  withdrawn: '该商品已下架',
  soldOut: '暂无库存',
  add: '加入购物车',
  replaceSize: '更换尺码',
  inCart: '已在购物车',
};

interface Props {
  ref?: Ref<CartIconHandle>;
  product: KnownProduct;
  selectedSize: Maybe<ProductSize>;
  isAwaited: boolean;
  /**
   * Puts the spinner on the cart button; the buy button isn't given it.
   */
  sender: { isBusy: boolean };
  navigation: Pick<AppNavigation, 'navigate'>;
  addToMallCart(): void;
  replaceSize(): void;
  buyCurrentProduct(): void;
}

/**
 * React Native's bundler turns a required image asset into a number, hence the type of source.
 */
const icon = (source: number) => <AppImage source={source} description="" style={styles.icon} />;

export const DetailsMallBottomBar = observer(({ ref, product, selectedSize, ...props }: Props) => {
  const { isAwaited } = props;
  // For a product that can be had and is in the cart in size M, choosing L gives 'replaceSize',
  // while M or no size at all gives 'inCart'.
  const state = getMallBarState(product, selectedSize, rootStores.mallStore.cart_items);

  // The early returns leave 'add', 'replaceSize' and 'inCart' for the pair of buttons at the end.
  function drawButtons() {
    if (state === 'unknown') return null;
    if (state === 'withdrawn' || state === 'soldOut') {
      return <BarButton title={TITLES[state]} disabled style={styles.soldOut} />;
    }
    // 'inCart' disables the first button, so its handler runs only for 'add' or 'replaceSize', and
    // a choice between two calls is enough. Buying stays possible while the product is in the
    // cart. Neither action runs unless requireSignIn gives a truthy answer.
    return (
      <>
        <BarButton
          title={TITLES[state]}
          disabled={state === 'inCart'}
          isAwaited={isAwaited}
          isBusy={props.sender.isBusy}
          style={[styles.cart, state === 'inCart' && styles.inCart]}
          onPress={() =>
            requireSignIn() && (state === 'add' ? props.addToMallCart() : props.replaceSize())
          }
        />
        <BarButton
          title="立即购买"
          isAwaited={isAwaited}
          style={styles.buy}
          onPress={() => requireSignIn() && props.buyCurrentProduct()}
        />
      </>
    );
  }

  // The ref goes to the cart's entry alone, so a wobble asked for by the parent moves the cart and
  // not the customer service icon.
  return (
    <Bar style={styles.bar}>
      <CartEntry
        title="客服"
        icon={icon(require('@/assets/images/product/customer_service.svg'))}
        style={styles.service}
        onPress={() => CustomerService.toCustomerService()}
      />
      <BarDivider />
      <CartEntry
        ref={ref}
        title="购物车"
        icon={icon(require('@/assets/images/product/mall_cart.svg'))}
        onPress={() => requireSignIn() && props.navigation.navigate('MallShoppingCart')}
      />
      {drawButtons()}
    </Bar>
  );
});

/**
 * Later styles win in a style array: bar's paddingLeft replaces the one in barStyles.bar, and
 * inCart's grey replaces the colour of cart.
 */
const styles = StyleSheet.create({
  bar: { paddingLeft: 0 },
  service: { width: 72 },
  icon: { width: 28, height: 28 },
  cart: { marginLeft: 4, backgroundColor: colors.text },
  inCart: { backgroundColor: '#a7a7a7' },
  buy: { marginLeft: space.small, backgroundColor: colors.accent },
  soldOut: { marginLeft: 4, backgroundColor: '#f19d8c' },
});
