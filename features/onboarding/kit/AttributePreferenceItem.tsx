/*
 * Draws one tile of a set in which several can be chosen: a picture, an optional title and
 * description, and a mark in the corner when it is chosen. The tile does not remember the choice.
 * It reports its type on each tap, and the parent answers with a new `isSelected`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage, type PictureSource } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /**
   * Handed back on a tap, and read aloud as the label when the item has no title.
   */
  type: string;
  item: { image?: PictureSource | null; title?: string | null; description?: string | null };
  isSelected: boolean;
  /**
   * Called for a chosen tile too, so the parent can take the choice back.
   */
  onSelect(type: string): void;
  /** Its size and place. */
  style?: StyleProp<ViewStyle>;
}

/** A picture that she can choose, with what it shows written under it. */
export function AttributePreferenceItem({ type, item, isSelected, onSelect, style }: Props) {
  // `style` comes last, so the caller can override the tile's own look, the chosen border
  // included.
  return (
    <Touchable
      activeOpacity={1}
      role="checkbox"
      aria-checked={isSelected}
      aria-label={item.title ?? type}
      style={[styles.tile, isSelected && styles.chosen, style]}
      onPress={() => onSelect(type)}
    >
      <AppImage source={item.image} resizeMode="contain" style={styles.picture} />
      {!!item.title && <Text style={styles.title}>{item.title}</Text>}
      {!!item.description && <Text style={styles.description}>{item.description}</Text>}
      {isSelected && (
        <AppImage source={require('@/assets/images/onboarding/chosen.svg')} style={styles.mark} />
      )}
    </Touchable>
  );
}

/**
 * The picture takes the height that the texts leave over, so the tile needs a height from the
 * caller. The mark sits at -1 to cover the border, which is 1 wide.
 */
const styles = StyleSheet.create({
  tile: {
    padding: 6,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.05)',
  },
  chosen: { borderColor: colors.accent },
  picture: { flex: 1, alignSelf: 'stretch' },
  title: { marginVertical: 4, fontSize: fontSize.small, color: colors.text },
  description: { marginBottom: 8, fontSize: 10, color: colors.textFaint, textAlign: 'center' },
  mark: { position: 'absolute', right: -1, bottom: -1, width: 22, height: 22 },
});
