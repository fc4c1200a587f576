/*
 * Draws one favourite as a tile: its photo, a mark for its place in the tote, and a veil with a
 * tag when its status is abnormal. The status is worked out here from the product, while the
 * caller says whether the piece is in the tote and what a tap does.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { AvailabilityTag } from '@/features/tote-cart/kit/AvailabilityTag';
import type { FavoriteUnit } from '@/stores/catalogue/RecommendServiceStore';
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';

export type FavoriteProduct = NonNullable<FavoriteUnit['product']>;

interface Props {
  product: FavoriteProduct;
  inToteCart: boolean;
  onPress(): void;
}

/**
 * Being in the tote wins over being unavailable, so a held piece with an abnormal status still
 * gets the added mark.
 */
function getMark(inToteCart: boolean, isUnavailable: boolean): number {
  if (inToteCart) return require('@/assets/images/product_list/tote_added.svg');
  if (isUnavailable) return require('@/assets/images/product_list/tote_cannot_add.svg');
  return require('@/assets/images/product_list/tote_add.svg');
}

export function FavoriteItem({ product, inToteCart, onPress }: Props) {
  const status = getProductAbnormalStatus(product);
  // Empty parts drop out of the spoken label: a held "Coat" reads as "Coat，已在衣箱", and a piece that
  // is neither held nor abnormal as its title alone.
  const label = [product.title, inToteCart ? '已在衣箱' : status].filter(Boolean).join('，');
  return (
    <Touchable aria-label={label} style={styles.tile} onPress={onPress}>
      <AppImage source={{ uri: product.hanging_photos?.[0]?.medium_url }} style={styles.photo}>
        {!!status && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
        <AvailabilityTag text={status} />
      </AppImage>
      <AppImage source={getMark(inToteCart, !!status)} style={styles.mark} />
    </Touchable>
  );
}

/**
 * The mark is 36 tall and pulled up by 18, so its centre lies on the photo's lower edge.
 */
const styles = StyleSheet.create({
  tile: {
    width: scaleSize(103),
    height: scaleSize(180),
    alignItems: 'center',
    borderRadius: radius.large,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    overflow: 'hidden',
  },
  photo: { alignSelf: 'stretch', height: scaleSize(152) },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  mark: { width: 36, height: 36, marginTop: -18 },
});
