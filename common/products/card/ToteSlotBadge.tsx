/*
 * Draws a slot number over a picture that tells clothing from accessories. Whether a badge is due
 * is left to the caller: a null or missing number still draws the picture, just without a figure
 * on it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';

const CLOTHING = require('@/assets/images/product_list/slot_clothing.svg');
const ACCESSORY = require('@/assets/images/product_list/slot_accessory.svg');

interface Props {
  slotNum?: number | null;
  /** The product's. */
  type?: string | null;
  /**
   * Applied after the badge's own style, so a transform given here replaces the 0.85 scale instead
   * of adding to it.
   */
  style?: StyleProp<ViewStyle>;
}

/** How many slots of a tote a product takes. */
export function ToteSlotBadge({ slotNum, type, style }: Props) {
  // Every other type, null included, gets the accessory picture and description.
  const isClothing = type === 'Clothing';
  return (
    <AppImage
      source={isClothing ? CLOTHING : ACCESSORY}
      description={isClothing ? '衣位' : '配饰位'}
      style={[styles.badge, style]}
    >
      <Text style={styles.number}>{slotNum}</Text>
    </AppImage>
  );
}

const styles = StyleSheet.create({
  badge: { width: 30, height: 14, transform: [{ scale: 0.85 }] },
  number: {
    position: 'absolute',
    right: 4,
    fontSize: 10,
    lineHeight: 14,
    fontWeight: '600',
    color: colors.white,
  },
});
