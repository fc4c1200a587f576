/*
 * Lays out an optional discount tag, the member price and the struck-out full price in one row of
 * fixed height. The prices share a single `Text`, so a row that is too narrow cuts them off
 * together at its end instead of wrapping.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '../../theme';
import { Text } from '../../ui/text/Text';
import { INSET } from './cardGeometry';
import type { Prices } from './cardRules';
import { DiscountTag } from './DiscountTag';

interface Props {
  product: Prices;
  showDiscount?: boolean;
}

/** The prices of a mall card. */
export function PriceRow({ product, showDiscount }: Props) {
  // Either price may be missing and is then left out, sign included. The checks compare with null,
  // so a price of 0 still shows as ¥0.
  const { member_price, full_price } = product;
  return (
    <View style={styles.row}>
      {showDiscount && <DiscountTag product={product} style={styles.tag} />}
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

const styles = StyleSheet.create({
  row: { height: 26, marginLeft: INSET, flexDirection: 'row', alignItems: 'center' },
  tag: { marginRight: 5 },
  prices: { flex: 1, fontSize: 11, fontWeight: '600', color: colors.accent },
  digits: { fontSize: fontSize.large },
  fullPrice: { fontWeight: '400', color: colors.textFaint, textDecorationLine: 'line-through' },
});
