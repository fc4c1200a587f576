/*
 * Draws one cart line as a row that can be swiped: tick or "失效" badge, photo, title, size chip,
 * price and estimate. The store says whether the line is ticked, the visit gives the manage mode,
 * the latest preview and the lines on their way out, and the cart rules turn these into labels and
 * sums. Ticking, deleting and changing the size go back to the visit, the last by way of a panel.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { scaleSize } from '@/common/ui/scaleSize';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { Text } from '@/common/ui/text/Text';
import { MallSizePickPanel } from '@/features/product/kit/mall/MallSizePickPanel';
import { rootStores } from '@/stores';
import type { CartLine } from '@/stores/orders/MallStore';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import { LinePhoto } from '../LinePhoto';
import type { CartVisit } from './CartVisit';
import { SpecChip, TickArea } from './cartControls';
import { getPriceDrop, getRowEstimate, getStockLabel } from './cartRules';
import { SwipeToDelete } from './SwipeToDelete';

interface Props {
  item: CartLine;
  cart: CartVisit;
  /**
   * Left out for disabled lines, whose rows then ignore a tap.
   */
  onOpen?(item: CartLine): void;
}

export const MallCartItem = observer(({ item, cart, onOpen }: Props) => {
  const { mallStore, panelStore } = rootStores;
  const { product, product_size } = item;
  // Outside manage mode a disabled line shows a badge where the tick would be, so it can't be
  // picked for an order. In manage mode it gets the tick back and can be picked for deletion.
  const isInvalid = !!product?.disabled;
  const stockLabel = getStockLabel(item);
  // A line out of stock can't be ticked for buying, yet must stay tickable in manage mode. While
  // locked, its tick is grey and shown as empty even if the store has the line ticked.
  const isLocked = !cart.isManage && !!stockLabel;
  const priced = cart.pricing.shown?.preview_mall_order;
  // This is false for an unticked line, an empty string without a discount, and otherwise a text:
  // a price of 199 in a total of 398 with 20 off gives "189.00". The !! below covers the first two
  // alike.
  const estimate = mallStore.checkedItems.includes(item) && getRowEstimate(item, priced);
  const drop = getPriceDrop(item);
  // Not the whole row, as the red button lies under it.
  const leaving = cart.leaving.includes(item.id) && styles.faded;

  // The visit's replaceSize is handed over as a bare function, so it must not rely on being called
  // as a method of the visit. A line without a product has nothing to pick from, and the tap does
  // nothing.
  function pickSize() {
    if (!product) return;
    panelStore.show(
      <MallSizePickPanel
        product={product}
        product_size={product_size}
        replaceSize={cart.replaceSize}
      />,
    );
  }

  // The row is not one accessible element, as that would hide the tick and the chip inside it from
  // a screen reader. Deleting wraps this line in an array because remove takes a list, as it does
  // for clearing the disabled lines.
  return (
    <SwipeToDelete holdList={cart.holdList} onDelete={() => cart.remove([item])}>
      <Touchable
        activeOpacity={1}
        testID={`cart-line-${product?.id}`}
        accessible={false}
        style={styles.row}
        onPress={() => onOpen?.(item)}
      >
        <Line at="bottom" />
        {isInvalid && !cart.isManage ? (
          <View style={styles.invalid}>
            <Text style={styles.tagText}>失效</Text>
          </View>
        ) : (
          <TickArea
            label={product?.title ?? ''}
            isChecked={mallStore.isTicked(item)}
            isGrey={isLocked}
            onPress={() => !isLocked && cart.toggle(item)}
          />
        )}
        <View collapsable={false} style={[styles.picture, leaving]}>
          <LinePhoto product={product} style={[styles.photo, !!stockLabel && styles.faded]} />
          {!!stockLabel && !isInvalid && (
            <View style={styles.stock}>
              <Text style={styles.tagText}>{stockLabel}</Text>
            </View>
          )}
        </View>
        <View collapsable={false} style={[styles.texts, leaving]}>
          <Text numberOfLines={1} style={styles.title}>
            {product?.brand?.name} {product?.title}
          </Text>
          <SpecChip
            label={getDisplaySizeName(product_size?.size_abbreviation)}
            reach={{ top: 5, right: 11, bottom: 5, left: 11 }}
            onPress={pickSize}
          />
          <Text numberOfLines={1} style={[styles.currency, !!estimate && styles.dark]}>
            <LargePrice sum={product?.member_price} digitsStyle={styles.price} />
            {drop > 0 && <Text style={styles.drop}>{`  比加入时降了¥${drop}`}</Text>}
          </Text>
          <Text style={styles.estimate}>{!!estimate && `预估到手价：¥${estimate}`}</Text>
        </View>
      </Touchable>
    </SwipeToDelete>
  );
});

/**
 * The row's minimum of 120 leaves room for the texts' fixed 96. Above it, the height follows the
 * same scaled 96 as the photo, so the two grow together.
 */
const styles = StyleSheet.create({
  row: {
    height: Math.max(120, scaleSize(96, { additional: 20 })),
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  invalid: {
    width: 32,
    marginHorizontal: space.small,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: '#bbb',
  },
  tagText: { fontSize: 10, lineHeight: 16, color: colors.white },
  picture: { alignItems: 'center', justifyContent: 'center' },
  photo: { width: scaleSize(64), height: scaleSize(96) },
  faded: { opacity: 0.4 },
  stock: { position: 'absolute', paddingHorizontal: 5, borderRadius: 8, backgroundColor: '#0009' },
  texts: { flex: 1, height: 96, marginHorizontal: 12, justifyContent: 'space-between' },
  title: { maxWidth: scaleSize(220), fontSize: fontSize.body, color: colors.text },
  currency: { fontSize: fontSize.small, fontWeight: '700', color: colors.accent },
  price: { fontSize: fontSize.large },
  dark: { color: colors.text },
  drop: { fontSize: 11, fontWeight: '400', color: '#f08a24' },
  // It comes with the price, and moves nothing.
  estimate: { height: 16, fontSize: fontSize.small, color: colors.accent },
});
