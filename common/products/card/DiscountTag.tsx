/*
 * Prints a product's discount on a stretched gradient, or nothing at all when `getDiscountText`
 * has no text for its prices.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, radius } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';
import { getDiscountText, type Prices } from './cardRules';

const GRADIENT = require('@/assets/images/product_list/discount_ground.svg');

interface Props {
  product: Prices;
  style?: StyleProp<ViewStyle>;
}

/**
 * The text sets the tag's size and the ground stretches to fit it. `style` comes last, so a caller
 * can add its own spacing, as `PriceRow` does.
 */
export function DiscountTag({ product, style }: Props) {
  const discount = getDiscountText(product);
  if (!discount) return null;
  return (
    <AppImage source={GRADIENT} resizeMode="stretch" description="" style={[styles.tag, style]}>
      <Text style={styles.discount}>{discount}</Text>
    </AppImage>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 3, borderRadius: radius.small },
  discount: {
    position: 'relative',
    fontSize: 10,
    lineHeight: 15,
    fontWeight: '600',
    color: colors.white,
  },
});
