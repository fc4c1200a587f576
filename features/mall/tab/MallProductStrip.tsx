/*
 * Shows products as small cells in rows of four under a section title that can lead to the full
 * list. While the list is empty and loading, one row of grey cells stands in; when it is empty and
 * settled, the strip draws nothing. Product presses go to the parent with the product, and the
 * title's press goes through SectionTitle.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { DiscountTag } from '@/common/products/card/DiscountTag';
import { ForecastPriceTag } from '@/common/products/card/ForecastPriceTag';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { LinePhoto } from '../LinePhoto';
import type { MallProduct } from '../list/listSources';
import { SectionTitle } from './SectionTitle';

/**
 * Sets both the number of grey cells and the gap between columns, so the waiting row fills exactly
 * one row of the real grid.
 */
const PER_ROW = 4;

interface Props {
  title: string;
  description: string;
  products: readonly MallProduct[];
  /**
   * Adds the discount tag between photo and price; left out, the cell has only those two.
   */
  showDiscount?: boolean;
  /** Grey cells stand for products that are on their way. */
  isLoading?: boolean;
  onPress(product: MallProduct): void;
  onMore(): void;
}

/**
 * What remains after the named props, that is title, description and onMore, is passed on to
 * SectionTitle as it is. A new prop that is not picked out here would go there as well.
 */
export function MallProductStrip({ products, showDiscount, isLoading, onPress, ...title }: Props) {
  // Without the loading flag an empty list hides the strip at once, title included.
  if (products.length === 0 && !isLoading) return null;

  return (
    <View testID="mall-strip">
      <SectionTitle {...title} />
      <View style={styles.rows}>
        {products.length === 0 &&
          range(PER_ROW).map((key) => (
            <View key={key} style={styles.cell}>
              <LinePhoto product={null} style={styles.photo} />
              <GreyShape style={styles.waitingPrice} />
            </View>
          ))}
        {products.map((product, place) => (
          <Touchable
            key={place}
            aria-label={product.title ?? ''}
            aria-valuetext={priceText(product.member_price)}
            style={styles.cell}
            onPress={() => onPress(product)}
          >
            <LinePhoto product={product} style={styles.photo}>
              <ForecastPriceTag product={product} smallHeight={scaleSize(22)} />
            </LinePhoto>
            {showDiscount && <DiscountTag product={product} />}
            <Text style={styles.price}>{priceText(product.member_price)}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The column gap shares out what four cells of 74 and the two side margins leave of a 375 design
 * width. At scale 1 with margins of 16 that is (79 - 32) / 3 = 15.67, floored to 15. Rounding up
 * instead could make the row too wide and push the fourth cell onto the next line.
 */
const styles = StyleSheet.create({
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    columnGap: Math.floor((scaleSize(375 - 74 * PER_ROW) - 2 * space.medium) / (PER_ROW - 1)),
    marginHorizontal: space.medium,
  },
  cell: { width: scaleSize(74), alignItems: 'center', justifyContent: 'space-between', gap: 5 },
  photo: { width: scaleSize(74), height: scaleSize(111) },
  waitingPrice: { width: 32 },
  price: { fontSize: fontSize.body, fontWeight: '600', color: colors.accent },
});
