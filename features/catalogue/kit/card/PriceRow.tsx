/*
 * Lays out one line with an optional discount tag, the member price and the struck-through full
 * price. Each part drops out by itself when its value is missing, and the prices take the width
 * that the tag leaves.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/AppImage';
import { Text } from '@/common/ui/Text';
import type { CardProduct } from '../list/ListItem';
import { INSET } from './cardGeometry';
import { getDiscountText } from './cardRules';

const GRADIENT = require('@/assets/images/product_list/discount_ground.svg');

interface Props {
  product: CardProduct;
  showDiscount?: boolean;
}

/** The prices of a mall card. */
export function PriceRow({ product, showDiscount }: Props) {
  const { member_price, full_price } = product;
  // The text is worked out only when the caller asks for it. The `!!` below turns an empty or
  // missing text into false, so no empty tag is drawn. The prices are compared with null instead,
  // so a price of 0 still shows as "¥0".
  const discount = showDiscount && getDiscountText(product);
  return (
    <View style={styles.row}>
      {!!discount && (
        <AppImage source={GRADIENT} resizeMode="stretch" description="" style={styles.tag}>
          <Text style={styles.discount}>{discount}</Text>
        </AppImage>
      )}
      <Text numberOfLines={1} style={styles.prices}>
        {member_price != null && (
          <>
            ¥<Text style={styles.digits}>{`${member_price}  `}</Text>
          </>
        )}
        {full_price != null && <Text style={styles.fullPrice}>{`¥${full_price}`}</Text>}
      </Text>
    </View>
  );
}

/**
 * The fixed height keeps the row equally tall with or without a tag. Both prices sit in one outer
 * `Text`, so they are cut off together at the end of a single line.
 */
const styles = StyleSheet.create({
  row: { height: 26, marginLeft: INSET, flexDirection: 'row', alignItems: 'center' },
  tag: { marginRight: 5, paddingHorizontal: 3, borderRadius: 2 },
  discount: {
    position: 'relative',
    fontSize: 10,
    lineHeight: 15,
    fontWeight: '600',
    color: colors.white,
  },
  prices: { flex: 1, fontSize: 11, fontWeight: '600', color: colors.accent },
  digits: { fontSize: fontSize.large },
  fullPrice: { fontWeight: '400', color: colors.textFaint, textDecorationLine: 'line-through' },
});
