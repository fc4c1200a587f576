/*
 * Draws one item of the cart as a tile with two separate touch areas: the picture opens the
 * product, the cross in the corner removes it. The tile keeps no state; the parent says through
 * `isLeaving` that a removal is running, which fades the picture, turns the cross into a spinner
 * and blocks a second tap. The item's product may be missing, and the tile still renders and can
 * be removed.
 */
import { StyleSheet, View } from 'react-native';
import { ToteSlotBadge } from '@/common/products/card/ToteSlotBadge';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import { AvailabilityTag } from '../kit/AvailabilityTag';
import type { CartItem } from '../kit/CartProduct';
import { slotsOf } from '../kit/slotPools';
import { tileStyles } from './tileStyles';

interface Props {
  item: CartItem;
  /** She has removed it, and the service has yet to answer. */
  isLeaving: boolean;
  onOpen(): void;
  onRemove(): void;
}

export function CartProductItem({ item, isLeaving, onOpen, onRemove }: Props) {
  const { product, product_size } = item;
  // Serves twice: as the text of the tag, and, when not empty, as a reason to fade the picture.
  const status = product && getProductAbnormalStatus(product, product_size);
  // Only clothing shows its size; for any other type this is false and the strip at the foot is
  // left out.
  const size = product?.type === 'Clothing' && product_size?.size_abbreviation;
  const title = product?.title ?? '';

  // The remove button is a sibling laid over the picture's button, not a child of it, so a tap on
  // the cross does not open the product as well. The slot badge appears from two slots upward.
  return (
    <View testID="cart-item" style={[tileStyles.tile, styles.tile]}>
      <Touchable aria-label={title} unstable_pressDelay={100} style={styles.fill} onPress={onOpen}>
        <AppImage
          source={{ uri: product?.catalogue_photos?.[0]?.medium_url }}
          resizeMode="contain"
          style={[styles.fill, (!!status || isLeaving) && styles.faded]}
        />
        <AvailabilityTag text={status} />
        {!!size && (
          <View style={[tileStyles.foot, styles.size]}>
            <Text style={tileStyles.caption}>{getDisplaySizeName(size)}</Text>
          </View>
        )}
        {slotsOf(product) >= 2 && (
          <ToteSlotBadge slotNum={product?.tote_slot} type={product?.type} style={styles.badge} />
        )}
      </Touchable>
      <Touchable
        aria-label={`移除${title}`}
        disabled={isLeaving}
        style={styles.remove}
        onPress={onRemove}
      >
        <View style={styles.cross}>
          {isLeaving ? (
            <Spinner type="circle" size={13} color={colors.white} />
          ) : (
            <Icon name="close" size={13} color={colors.white} />
          )}
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The touch area for removal is 40 by 40 though the cross is small: 13 for the icon and 2.5 of
 * padding on both sides make 18, which the radius of 9 rounds to a circle.
 */
const styles = StyleSheet.create({
  tile: { backgroundColor: colors.wash },
  fill: { flex: 1 },
  faded: { opacity: 0.5 },
  size: { height: 22, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  badge: { position: 'absolute', top: 7, left: 2 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    padding: 5,
    alignItems: 'flex-end',
  },
  cross: { padding: 2.5, borderRadius: 9, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
});
