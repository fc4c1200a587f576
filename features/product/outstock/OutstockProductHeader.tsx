/*
 * Heads the page of a product that is off the shelf: the product itself as one touchable block,
 * then a notice and the heading for the similar products that the parent lists below. It keeps no
 * state and leaves the press to its parent. The product is there from the start, while the sizes
 * come later with the parent's request.
 */
import { StyleSheet, View } from 'react-native';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { l10nForSize } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';
import { SectionTitle } from '../kit/SectionTitle';
import type { OutstockParams } from '../routes';

interface Props {
  product: OutstockParams['item'];
  /**
   * Missing until the request is answered. The optional chain then skips the join as well, and the
   * line stays empty.
   */
  sizes: Maybe<readonly { size: Maybe<{ name: string | null }> }[]>;
  onPress(): void;
}

export function OutstockProductHeader({ product, sizes, onPress }: Props) {
  // Only the state 'future_active' reads 即将上新; any other state, or none, reads 待返架. The label sits
  // in a half-transparent white veil over the photo, which pales the picture but leaves it
  // visible. A product without a brand drops that line entirely.
  return (
    <>
      <Touchable testID="outstock-product" style={styles.block} onPress={onPress}>
        <AppImage
          source={{ uri: getThumbnailUrl(product) }}
          resizeMode="contain"
          style={styles.photo}
        >
          <View style={styles.veil}>
            <Text style={styles.tag}>
              {product.state === 'future_active' ? '即将上新' : '待返架'}
            </Text>
          </View>
        </AppImage>
        <View style={styles.texts}>
          {!!product.brand && <Text style={styles.brand}>{product.brand.name}</Text>}
          <Text style={styles.title}>{product.title}</Text>
          <Text numberOfLines={1} style={styles.sizes}>
            {sizes?.map(({ size }) => l10nForSize(size?.name)).join('  ')}
          </Text>
        </View>
      </Touchable>
      <View style={styles.ground}>
        <View style={styles.band}>
          <View style={styles.line} />
          <Text style={styles.notice}>单品暂时不在架,为你推荐相似单品</Text>
          <View style={styles.line} />
        </View>
        <SectionTitle title="相似单品" style={styles.heading} />
      </View>
    </>
  );
}

/**
 * The sizes line has a fixed height, so the late sizes don't push the notice and the list down.
 * The veil fills the photo, which is its parent. The tag clips its overflow so that its dark
 * background follows the rounded corners.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: space.medium, padding: space.medium },
  photo: { width: 76, height: 110 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  tag: {
    paddingHorizontal: 6,
    borderRadius: radius.small,
    overflow: 'hidden',
    backgroundColor: 'rgba(36, 36, 36, 0.8)',
    fontSize: 10,
    lineHeight: 18,
    color: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  brand: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  title: { fontSize: 13, color: colors.textSoft },
  sizes: { height: 18, fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  ground: { backgroundColor: colors.ground },
  band: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  line: { width: 24, height: 1, backgroundColor: '#d8d8d8' },
  notice: { fontSize: fontSize.small, color: colors.textFaint },
  heading: { paddingHorizontal: space.medium, paddingTop: 0, paddingBottom: 4 },
});
