/*
 * Draws one line of an order, placed or still being priced, as a row of photo, texts and prices.
 * `getPaidPrice` works out the strong price from the line and the preview, while the grey one is
 * picked here from the product or the line. `LineTexts` can also be used without the rest of the
 * row.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { MallOrderPreview } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';
import { LinePhoto } from '../LinePhoto';
import { getPaidPrice, getSizeName, type OrderLine } from './OrderLine';

interface Props {
  item: OrderLine;
  /** Of a line that isn't ordered yet. Null while it is awaited. */
  preview?: Maybe<MallOrderPreview>;
  /** The grey price is today's, not the line's own. */
  showMemberPrice?: boolean;
  /** Of an order that she has yet to pay, or never will. */
  isUnpaid?: boolean;
  /** No grey price. */
  afterSale?: boolean;
  /**
   * For the last row of a list: it drops the line and the hairline of padding that makes room for
   * it.
   */
  hiddenBorderBottom?: boolean;
  /**
   * Without it the row is disabled and has no button role.
   */
  onPress?(): void;
}

export function MallOrderLineItem({ item, preview, afterSale, onPress, ...props }: Props) {
  const { product, is_gift } = item;
  // A gift's grey price is 0, whatever this picks.
  const listPrice = props.showMemberPrice ? product?.member_price : item.amount;
  // When this is empty, `preview` decides: null prints a wide space, so the row keeps its height
  // until the price comes, while undefined leaves the strong price out. With a text of '¥80' the
  // row reads '实付 ¥80', or just '¥80' if `isUnpaid`.
  const paid = priceText(getPaidPrice(item, preview));

  return (
    <Touchable
      activeOpacity={1}
      role={onPress && 'button'}
      aria-label="select item"
      disabled={!onPress}
      style={[styles.row, !props.hiddenBorderBottom && styles.line]}
      onPress={onPress}
    >
      {!props.hiddenBorderBottom && <Line at="bottom" />}
      <LinePhoto product={product}>{!!is_gift && <Text style={styles.gift}>赠品</Text>}</LinePhoto>
      <LineTexts product={product} sizeName={getSizeName(item)} />
      <View style={styles.prices}>
        {(!!paid || preview === null) && (
          <Text style={styles.strong}>
            {paid ? `${props.isUnpaid ? '' : '实付 '}${paid}` : '\u3000'}
          </Text>
        )}
        {!afterSale && <Text style={styles.faint}>{priceText(is_gift ? 0 : listPrice)}</Text>}
        <Text style={styles.faint}>共1件</Text>
        {!!item.state_text && <Text style={styles.state}>{item.state_text}</Text>}
      </View>
    </Touchable>
  );
}

/** The product's texts beside its photo. */
export function LineTexts({
  product,
  sizeName,
}: Pick<OrderLine, 'product'> & { sizeName: string }) {
  // These texts take the width that photo and prices leave, and are cut to one line, so a long
  // title can't push the prices out.
  return (
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.strong}>
        {product?.brand?.name}
      </Text>
      <Text numberOfLines={1} style={styles.title}>
        {product?.title}
      </Text>
      <Text numberOfLines={1} style={styles.faint}>
        尺码：{sizeName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: space.medium, paddingVertical: 14 },
  line: { paddingBottom: 14 + StyleSheet.hairlineWidth },
  gift: {
    marginTop: 'auto',
    fontSize: 10,
    lineHeight: 17,
    color: colors.white,
    textAlign: 'center',
    backgroundColor: colors.accent,
  },
  texts: { flex: 1, gap: 6, paddingTop: 4 },
  prices: { alignItems: 'flex-end', gap: 6, paddingTop: 4 },
  strong: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  title: { fontSize: 13, color: colors.textSoft },
  faint: { fontSize: fontSize.small, color: colors.textFaint },
  state: { fontSize: fontSize.small, color: colors.accent },
});
