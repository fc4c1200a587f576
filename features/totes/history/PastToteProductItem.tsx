/*
 * Draws one item of a past tote: its picture and, below it, what fits the item's state. A bought
 * item gets a caption and a button to its order, an item withdrawn from sale gets only a stamp on
 * the picture, and the rest show size and price. Tapping the picture opens the product.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize } from '@/common/theme';
import { isPurchased, isReturned } from '@/common/totes/toteItems';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { priceText, toFen } from '@/common/yuan';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import { ToteItemPicture } from '../parts/ToteItemPicture';
import { toteLook } from '../parts/toteLook';
import type { PastTote, PastToteProduct } from './PastTote';

interface Props {
  toteId: PastTote['id'];
  item: PastToteProduct;
}

export function PastToteProductItem({ toteId, item }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { product, order } = item;
  const isBought = isPurchased(item);
  // Being bought comes first: a bought item whose product is disabled since then keeps its order
  // button and gets no stamp. Exactly one of the three states applies to an item.
  const isGone = !isBought && product?.disabled;

  return (
    <View style={styles.item}>
      <ToteItemPicture
        item={item}
        stamp={isGone ? '已下架' : null}
        style={styles.picture}
        onPress={() =>
          product && navigation.push('Details', { item: product, column: Column.PastTote })
        }
      />
      {isBought && (
        <>
          <Text style={styles.caption}>已购买</Text>
          <SmallButton
            title="查看详情"
            style={styles.button}
            onPress={() =>
              navigation.navigate('ToteBuyClothesDetails', { toteId, toteProduct: item, order })
            }
          />
        </>
      )}
      {!isBought && !isGone && <SizeAndPrice item={item} />}
    </View>
  );
}

/**
 * A forecast price, when there is one, takes the place of both other prices and is shown as a
 * starting price. A null or zero forecast makes the condition false, and the price is then
 * followed by the full one.
 */
function SizeAndPrice({ item }: Pick<Props, 'item'>) {
  const { product } = item;
  const size = item.product_size?.size_abbreviation;
  // A returned item shows the product's member price; one that isn't returned shows the modified
  // price from its own transition.
  const price = isReturned(item) ? product?.member_price : item.transition_info?.modified_price;
  return (
    <>
      <Text style={styles.caption}>{size ? getDisplaySizeName(size) : ''}</Text>
      {toFen(product?.forecast_price) ? (
        <Text style={[styles.price, styles.forecast]}>{priceText(product?.forecast_price)}起</Text>
      ) : (
        <Text style={styles.price}>
          {priceText(price)}{' '}
          <Text style={toteLook.fullPrice}>{priceText(product?.full_price)}</Text>
        </Text>
      )}
    </>
  );
}

/**
 * Shared by the item and its picture, whose height is one and a half times this: a width of 80
 * gives 120.
 */
const WIDTH = scaleSize(80, { minLock: true });

const styles = StyleSheet.create({
  item: { width: WIDTH, alignItems: 'center' },
  picture: { width: WIDTH, height: WIDTH * 1.5 },
  caption: { marginTop: 6, fontSize: 11, lineHeight: 16, color: colors.textFaint },
  price: { marginTop: 2, fontSize: fontSize.small, textAlign: 'center', color: colors.text },
  forecast: { fontWeight: '700', color: colors.accent },
  button: { height: 22, marginTop: 2, paddingHorizontal: 7 },
});
