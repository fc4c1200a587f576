/*
 * Lays out a product's name, price and tags on the left, and its newness badge and accessories
 * link in a corner on the right. The isSale switch picks one of two name blocks and also rules out
 * the accessories link. The product may be only partly known at first, so the lines keep their
 * height and grey shapes stand in until a title or a brand is there.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, fontSize, space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { Text } from '@/common/ui/text/Text';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { EnsembleLink } from './EnsembleLink';
import { getNewnessText } from './getNewnessText';
import { NewnessBadge } from './NewnessBadge';
import { ProductTags } from './ProductTags';

interface Props {
  /**
   * The partial fields can be undefined while only the list's version of the product is known, and
   * each use below allows for that.
   */
  product: KnownProduct & Partial<Pick<ProductDetail, 'newness' | 'ensemble' | 'tags'>>;
  /** With the price, and brand and title on one line. */
  isSale?: boolean;
  /** The badge "正品保证". */
  showQualityTag?: boolean;
  /** The badge with the newness grade. */
  showQualityInfomation?: boolean;
  /** For the link to the accessories that go with the product. */
  navigation?: Pick<AppNavigation, 'push'>;
}

/** The block under a product's photos. */
export function ProductDetailsTitleView({ product, isSale, navigation, ...switches }: Props) {
  // False or undefined without the switch, and an empty string for a product without a grade. The
  // markup turns it into a boolean before use, as React Native can't render a bare string outside
  // a Text.
  const newness = switches.showQualityInfomation && getNewnessText(product.newness);
  const ensemble = !isSale && product.ensemble;

  // The corner is left out when both of its parts are missing, or the row's gap of 12 would still
  // be taken from the texts. The grey shapes need both title and brand to be missing; either one
  // alone removes them.
  return (
    <View style={styles.block}>
      <View style={styles.texts}>
        {isSale ? <SaleName product={product} /> : <RentalName product={product} />}
        <ProductTags tags={product.tags} showQualityTag={switches.showQualityTag} />
        {!product.title && !product.brand && (
          <View style={styles.waiting}>
            <GreyShape style={styles.waitingBrand} />
            <GreyShape style={styles.waitingTitle} />
          </View>
        )}
      </View>
      {!!(newness || ensemble) && (
        <View style={styles.corner}>
          {!!newness && <NewnessBadge text={newness} />}
          {!!ensemble && <EnsembleLink ensemble={ensemble} navigation={navigation} />}
        </View>
      )}
    </View>
  );
}

/**
 * With a member_price of 80 and a full_price of 100 it reads ¥80 and a struck-through ¥100.
 * Without a member_price the large figure falls back to full_price. Without a full_price the line
 * stays empty but keeps its height.
 */
function SaleName({ product }: Pick<Props, 'product'>) {
  const { brand, title, member_price, full_price } = product;
  return (
    <>
      <Text style={styles.currency}>
        {!!full_price && (
          <>
            ¥<Text style={styles.price}>{member_price ?? full_price}</Text>
            {'  '}
            <Text style={styles.fullPrice}>¥{full_price}</Text>
          </>
        )}
      </Text>
      <Text numberOfLines={1} style={styles.brand}>{`${brand?.name ?? ''} ${title ?? ''}`}</Text>
    </>
  );
}

function RentalName({ product }: Pick<Props, 'product'>) {
  // An unknown count is taken as one slot, and one slot isn't worth a label. A tote_slot of 2
  // reads 占2个配饰位 for an accessory and 占2个衣位 for any other type.
  const slots = product.tote_slot ?? 1;
  return (
    <>
      <Text style={styles.brand}>{product.brand?.name}</Text>
      <View style={styles.titleRow}>
        <Text testID="product-title" style={styles.title}>
          {product.title}
        </Text>
        {slots > 1 && (
          <>
            <View style={styles.divider} />
            <Text style={styles.slots}>
              {`占${slots}个${product.type === 'Accessory' ? '配饰位' : '衣位'}`}
            </Text>
          </>
        )}
      </View>
    </>
  );
}

/**
 * The minimum heights hold the rows open before their texts arrive. The grey brand shape is
 * centred on the rental brand line: 18 in a line of 24 leaves the 3 of its top offset. A long
 * title shrinks and wraps, while the slot label keeps its full width.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 12, padding: space.medium },
  // Over the lines of what it stands for.
  waiting: { position: 'absolute', top: 3, gap: 10 },
  waitingBrand: { width: 96, height: 18 },
  waitingTitle: { width: 180 },
  texts: { flex: 1, gap: 4 },
  corner: { alignItems: 'flex-end', gap: space.small },
  // Its line is there before the price.
  currency: { minHeight: 30, fontSize: fontSize.body, fontWeight: '700', color: colors.accent },
  price: { fontSize: 24, lineHeight: 30 },
  fullPrice: {
    fontSize: fontSize.small,
    fontWeight: '400',
    color: colors.textFaint,
    textDecorationLine: 'line-through',
  },
  brand: {
    minHeight: 24,
    fontSize: fontSize.large,
    lineHeight: 24,
    fontWeight: '700',
    color: colors.text,
  },
  titleRow: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { flexShrink: 1, fontSize: fontSize.body, lineHeight: 20, color: colors.textSoft },
  divider: { width: 1, height: 11, backgroundColor: '#d8d8d8' },
  slots: { flexShrink: 0, fontSize: fontSize.small, color: colors.accent },
});
