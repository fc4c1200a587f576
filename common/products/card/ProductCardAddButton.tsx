/*
 * Draws the small tote icon on a product card and hands taps to the caller's onPress; it doesn't
 * change the cart itself. The icon and its label follow the tote cart in the root stores, read
 * through useStoreAnswer, while the product's swappable flag decides whether the button can be
 * pressed.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage } from '../../ui/pictures/AppImage';
import { useStoreAnswer } from './useStoreAnswer';

const ADD = require('@/assets/images/product_list/tote_add.svg');
const ADDED = require('@/assets/images/product_list/tote_added.svg');
const CANNOT_ADD = require('@/assets/images/product_list/tote_cannot_add.svg');

export const ADD_BUTTON_SIZE = 28;

interface Props {
  product: Pick<CardProduct, 'id' | 'type' | 'swappable'>;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

function isInToteCart({ id, type }: Props['product']) {
  const { toteCart } = rootStores.toteCartStore;
  // The cart keeps two lists, so any type other than 'Clothing' is looked up among the
  // accessories. A missing cart or list gives undefined, which the return turns into false.
  const items = type === 'Clothing' ? toteCart?.clothing_items : toteCart?.accessory_items;
  return !!items?.some((item) => item?.product?.id === id);
}

/** Stays pressable for a product that is in the cart: the flow behind it deals with that. */
export function ProductCardAddButton({ product, style, onPress }: Props) {
  const isAdded = useStoreAnswer(isInToteCart, product);
  // Used only while the product is not in the cart: once it is, ADDED is drawn whatever swappable
  // says.
  const notAdded = product.swappable ? ADD : CANNOT_ADD;
  return (
    <Touchable
      aria-label={isAdded ? '已加入衣箱' : '加入衣箱'}
      disabled={!product.swappable}
      {...touchSlop(20)}
      style={style}
      onPress={onPress}
    >
      <AppImage source={isAdded ? ADDED : notAdded} description="" style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: { width: ADD_BUTTON_SIZE, height: ADD_BUTTON_SIZE },
});
