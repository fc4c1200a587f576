/*
 * Draws an order's items in a row that scrolls sideways. The amount decides an item's look: if
 * `toFen` gives a nonzero figure the cell shows photo, prices and parts, otherwise a faded photo
 * under a label telling what became of the piece. The same test picks the text for screen readers,
 * so the two must change together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { isFreePurchase } from '@/common/totes/toteItems';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { priceText, toFen } from '@/common/yuan';
import { ItemPhoto } from '../checkout/ItemPhoto';
import { ProductPartsList } from '../checkout/ProductPartsList';
import type { OrderItem } from './orderItems';

/**
 * A width of 86 fits both looks of a 92-wide cell: the box spends 2 + 2 on padding and 1 + 1 on
 * its border, the settled cell 3 + 3 on padding.
 */
const PHOTO = { width: 86, height: 129 };

type Item = OrderItem & { product_item?: { state: string | null } | null };

interface Props {
  data: readonly Item[];
  /**
   * Without it the cells get neither the button role nor a press handler.
   */
  onPress?(product: OrderItem['product']): void;
}

/** The items of an open order, side by side. One that costs nothing has left her hands. */
export function OrderItemStrip({ data, onPress }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cells}
    >
      {data.map((item, place) => (
        <Touchable
          key={place}
          role={onPress && 'button'}
          aria-label={item.product?.title ?? undefined}
          aria-valuetext={toFen(item.amount) ? priceText(item.amount) : getFate(item)}
          style={styles.cell}
          onPress={onPress && (() => onPress(item.product))}
        >
          {toFen(item.amount) ? <InHand {...item} /> : <Settled {...item} />}
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * Anything but 'purchased' reads as returned, even a null state or an item without `product_item`.
 */
const getFate = ({ product_item }: Item) =>
  product_item?.state === 'purchased' ? '已购买' : '已归还';

const getPhoto = (product: Item['product']) => ({ uri: product?.catalogue_photos?.[0]?.giant_url });

function InHand({ product, amount }: Item) {
  return (
    <>
      <View style={styles.box}>
        <ItemPhoto source={getPhoto(product)} {...PHOTO} isTagged={isFreePurchase(product)} />
        <Text style={styles.price}>{priceText(amount)}</Text>
        <Text style={styles.fullPrice}>{priceText(product?.full_price)}</Text>
      </View>
      <ProductPartsList parts={product?.parts} block />
    </>
  );
}

/**
 * The fading sits on an inner view, because opacity covers a view's whole subtree and would dim
 * the label too.
 */
function Settled(item: Item) {
  return (
    <View style={styles.settled}>
      <View style={styles.faded}>
        <ItemPhoto source={getPhoto(item.product)} {...PHOTO} />
      </View>
      <Text style={styles.tag}>{getFate(item)}</Text>
    </View>
  );
}

/**
 * `strip` reaches `space.medium` past its parent on both sides and `cells` pads as much back, so
 * the row starts in line yet scrolls out to the edge.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -space.medium },
  cells: { gap: 5, paddingHorizontal: space.medium },
  cell: { width: 92, gap: 6 },
  box: { alignItems: 'center', padding: 2, borderWidth: 1, borderColor: colors.line },
  price: { marginTop: 6, fontSize: 13, lineHeight: 19, fontWeight: '600', color: colors.text },
  fullPrice: {
    marginBottom: 4,
    fontSize: 11,
    lineHeight: 16,
    color: colors.textFaint,
    textDecorationLine: 'line-through',
  },
  settled: { alignItems: 'center', justifyContent: 'center', padding: 3 },
  faded: { opacity: 0.6 },
  tag: {
    position: 'absolute',
    width: 52,
    borderRadius: 26,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 52,
    color: colors.white,
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
