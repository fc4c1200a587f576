/*
 * Draws one garment of a purchase as a row: photo, title, brand, size and parts, with the full
 * price struck through above the price that counts. The purchase screen and the receipt both use
 * it, and the receipt knows less about a garment, so most values may be missing. It keeps no state
 * and only passes a tap on.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { isFreePurchase, pictureOf } from '@/common/totes/toteItems';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { priceText, toFen } from '@/common/yuan';
import { l10nForSize } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';
import { ItemPhoto } from '../checkout/ItemPhoto';
import { ProductPartsList } from '../checkout/ProductPartsList';
import type { KeptProduct } from './KeptItem';

interface Props {
  /**
   * May be null, as for a receipt line that is no garment. Each read below allows for that.
   */
  product: Maybe<
    Pick<KeptProduct, 'title' | 'brand' | 'full_price' | 'catalogue_photos'> &
      // A receipt doesn't tell them.
      Partial<Pick<KeptProduct, 'charge_scope' | 'parts'>>
  >;
  /** What the purchase saves her in fees for a late return. */
  overdue?: Maybe<number>;
  size: Maybe<string>;
  /**
   * Shown as it is given, under the struck full price. The receipt passes the amount of the line
   * here.
   */
  modifiedPrice: Maybe<number>;
  /**
   * Without it the card isn't announced as a button.
   */
  onPress?(): void;
}

/**
 * The fee line shows only for an amount other than zero. Its !! matters: a bare 0 would be
 * rendered outside a Text, which React Native rejects.
 */
export function PurchaseItemCard({ product, overdue, size, modifiedPrice, onPress }: Props) {
  return (
    <Touchable role={onPress && 'button'} style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <ItemPhoto
          source={pictureOf(product)}
          width={72}
          height={108}
          isTagged={isFreePurchase(product)}
        />
        <View style={styles.words}>
          <Text numberOfLines={2} style={styles.title}>
            {product?.title}
          </Text>
          <Text style={styles.faint}>{product?.brand?.name}</Text>
          <Text style={styles.faint}>{l10nForSize(size)}</Text>
          <ProductPartsList parts={product?.parts} />
        </View>
        <View style={styles.prices}>
          <Text style={[styles.faint, styles.struck]}>{priceText(product?.full_price)}</Text>
          <Text style={styles.price}>{priceText(modifiedPrice)}</Text>
        </View>
      </View>
      {!!toFen(overdue) && (
        <Text style={styles.overdue}>已产生{overdue}元滞还金，购买后可全部减免</Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 6, paddingTop: 4 },
  title: { fontSize: fontSize.body, color: colors.text },
  faint: { fontSize: fontSize.small, color: colors.textFaint },
  prices: { alignItems: 'flex-end', gap: 4, paddingTop: 6 },
  struck: { textDecorationLine: 'line-through' },
  price: { fontSize: 15, fontWeight: '600', color: colors.text },
  overdue: { padding: 8, fontSize: fontSize.small, color: '#c98a2b', backgroundColor: '#fff8ec' },
});
