/*
 * Draws one order as a card: the payment date, a scrolling strip of pictures, and the total with
 * the number of lines. The strip is a single touchable that opens the order's details. An order
 * with one line has room left beside its picture, so brand, title and size are written there.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QUERY_PURCHASED_TOTE_ORDERS } from '@/api/groups/orders';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { formatDate } from '@/platform/clocks';
import { CachedImage } from '@/platform/views/CachedImage';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Answer, Member } from '@/stores/records';
import { toteLook } from '../parts/toteLook';

type Order = Answer<typeof QUERY_PURCHASED_TOTE_ORDERS, 'orders'>;
/**
 * Picks the member of the line item union that has a product, then makes its fields optional. The
 * cast below treats every line as this type, so each field must be read as possibly missing.
 */
type Line = Partial<Extract<Member<Order, 'line_items'>, { product: unknown }>>;

export const PurchasedOrderCard = memo(({ order }: { order: Order }) => {
  const navigation = useNavigation();
  const lines = (order.line_items ?? []) as Line[];
  // Without a payment date the text stays empty but keeps its height, so the cards line up alike.
  const paidOn = formatDate(order.paid_at, 'YYYY-MM-DD');

  return (
    <View testID="purchased-order" style={styles.card}>
      <Text style={styles.date}>{paidOn && `支付日期：${paidOn}`}</Text>
      <View style={toteLook.row}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Touchable
            aria-label={lines.map(({ product }) => product?.title).join('，')}
            style={styles.lines}
            onPress={() => navigation.navigate('ToteBuyClothesDetails', { order })}
          >
            {lines.map(({ product }, place) => {
              // The first catalogue photo stands for the product. If it is missing, the grey box
              // is still drawn and the strip keeps its spacing.
              const photo = product?.catalogue_photos?.[0]?.medium_url;
              return (
                <View key={place} style={styles.picture}>
                  {!!photo && <CachedImage source={photo} description="图片" />}
                </View>
              );
            })}
            {lines.length === 1 && <SingleItemTexts {...lines[0]} />}
          </Touchable>
        </ScrollView>
        <View style={styles.sum}>
          <Text style={toteLook.title}>{priceText(order.summary?.total_amount)}</Text>
          <Text style={styles.faint}>共{lines.length}件</Text>
        </View>
      </View>
    </View>
  );
});

/**
 * The title may take two lines and fills the height that brand and size leave. The size line is
 * left out when it has no name.
 */
function SingleItemTexts({ product, size }: Line) {
  return (
    <View style={styles.texts}>
      <Text numberOfLines={1} style={toteLook.title}>
        {product?.brand?.name}
      </Text>
      <Text numberOfLines={2} style={[toteLook.note, toteLook.fill]}>
        {product?.title}
      </Text>
      {!!size?.name && <Text style={styles.faint}>尺码：{getDisplaySizeName(size.name)}</Text>}
    </View>
  );
}

/**
 * The least width of the strip, so that one line still fills it. The texts get 96 less: padding
 * 16, picture 64, gap 8 and margin 4 take 92 of that, which leaves 4 to spare.
 */
const STRIP_WIDTH = scaleSize(284);

const styles = StyleSheet.create({
  card: { paddingBottom: 16, borderBottomWidth: 8, borderColor: colors.wash },
  date: {
    height: 42,
    paddingRight: 16,
    fontSize: fontSize.small,
    lineHeight: 42,
    textAlign: 'right',
    color: colors.textFaint,
  },
  lines: { minWidth: STRIP_WIDTH, flexDirection: 'row', gap: 8, paddingLeft: 16 },
  picture: { width: 64, height: 96, backgroundColor: colors.wash },
  texts: { width: STRIP_WIDTH - 96, gap: 4, marginLeft: 4, paddingVertical: 4 },
  sum: {
    minWidth: scaleSize(75),
    alignItems: 'flex-end',
    gap: 4,
    paddingLeft: 8,
    paddingRight: 16,
  },
  faint: { fontSize: fontSize.small, color: colors.textFaint },
});
