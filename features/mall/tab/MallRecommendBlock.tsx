/*
 * Draws the recommended products as a tinted block: an optional cover picture, then white product
 * cards in a wrapping grid. It holds no state and shows no placeholder, so the block appears only
 * once products have arrived. A press hands the whole product to the parent, which chooses the
 * destination.
 */
import { StyleSheet, View } from 'react-native';
import { ForecastPriceTag } from '@/common/products/card/ForecastPriceTag';
import { PriceRow } from '@/common/products/card/PriceRow';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import type { MallProduct } from '../list/listSources';
import type { SellingRecommend } from './useMallSections';

interface Props {
  /**
   * May be undefined before the answer or null in it; both are treated like a recommendation
   * without products.
   */
  recommend: Maybe<SellingRecommend>;
  onPress(product: MallProduct): void;
}

export function MallRecommendBlock({ recommend, onPress }: Props) {
  // One check covers a missing recommendation, a missing product list and an empty one. A cover
  // alone is not enough to show the block.
  if (!recommend?.products?.length) return null;
  // The cover is optional: when it is null or empty, the grid starts right at the top of the
  // block.
  const { mall_cover_url: cover, products } = recommend;

  return (
    <View style={styles.block}>
      {!!cover && <AppImage source={{ uri: cover }} style={styles.cover} />}
      <View style={styles.grid}>
        {products.map((product, place) => (
          <Touchable
            key={place}
            aria-label={product.title ?? ''}
            aria-valuetext={priceText(product.member_price)}
            style={styles.cell}
            onPress={() => onPress(product)}
          >
            <AppImage
              source={{ uri: product.catalogue_photos?.[0]?.giant_url }}
              qWidth={360}
              description=""
              style={styles.photo}
            >
              <ForecastPriceTag product={product} smallHeight={scaleSize(32)} />
            </AppImage>
            <PriceRow product={product} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The numbers give three cards to a row on a 375 design width: 3 × 108 + 2 × 9 = 342, and 16.5 on
 * the left leaves 16.5 on the right. A fourth card would need another 117 and wraps. A wider card
 * or gap has to be weighed against this sum.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: colors.tint },
  cover: { width: scaleSize(375), height: scaleSize(100) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(9),
    paddingVertical: scaleSize(16),
    paddingLeft: scaleSize(16.5),
  },
  cell: {
    width: scaleSize(108),
    paddingBottom: 2,
    borderRadius: radius.medium,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { height: scaleSize(180), marginBottom: 2, backgroundColor: colors.wash },
});
