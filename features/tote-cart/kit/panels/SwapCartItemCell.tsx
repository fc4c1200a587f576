/*
 * Draws one tote item as a checkbox tile: its first catalogue photo, a badge if it takes two slots
 * or more, and an availability tag. It keeps no state: the caller passes the choice in and changes
 * it when onPress is called.
 */
import { StyleSheet, View } from 'react-native';
import { ToteSlotBadge } from '@/common/products/card/ToteSlotBadge';
import { colors } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';
import { AvailabilityTag } from '../AvailabilityTag';
import type { CartItem } from '../CartProduct';

interface Props {
  item: CartItem;
  /**
   * Swaps the choice mark for a pale veil. A tile that is disabled while chosen therefore shows no
   * mark, though aria-checked still reports the choice.
   */
  disabled: boolean;
  isChosen: boolean;
  onPress(): void;
}

export function SwapCartItemCell({ item, disabled, isChosen, onPress }: Props) {
  // Product and slot may both be missing. A null slot counts as 0 and so gets no badge, just like
  // a slot of 1.
  const { product, product_size, slot } = item;
  return (
    <Touchable
      role="checkbox"
      aria-label={product?.title ?? undefined}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
    >
      <AppImage source={{ uri: product?.catalogue_photos?.[0]?.medium_url }} style={styles.photo} />
      {(slot ?? 0) >= 2 && (
        <ToteSlotBadge slotNum={slot} type={product?.type} style={styles.badge} />
      )}
      <AvailabilityTag text={product && getProductAbnormalStatus(product, product_size)} />
      {disabled ? (
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
      ) : (
        <ChoiceMark isChosen={isChosen} style={styles.mark} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  photo: { width: 96, height: 144, backgroundColor: colors.wash },
  badge: { position: 'absolute', top: 8, left: 2 },
  mark: { position: 'absolute', top: 6, right: 6 },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
});
