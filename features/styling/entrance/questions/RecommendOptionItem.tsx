/*
 * Draws one option of a question and tells its parent of a press; whether it is selected is the
 * parent's to know. The width comes from a function of its own, so that the question can give its
 * blank places the same width as its options.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Option } from './questionRules';

interface Props {
  option: Option;
  /**
   * True when the question's rows hold three options, which leaves room for wider pictures.
   */
  isLarge: boolean;
  isSelected: boolean;
  onPress(): void;
}

export function getCellWidth(option: Option | undefined, isLarge: boolean) {
  // Without a picture the size of the rows plays no part. Three large pictures with two gaps of 4
  // need 3 × 102 + 8 = 314, and four small ones with three gaps need 4 × 77 + 12 = 320.
  if (!option?.image) return 90;
  return isLarge ? 102 : 77;
}

/** A capsule with a word, or a picture over its label. In a row that is too full it gives way. */
export function RecommendOptionItem({ option, isLarge, isSelected, onPress }: Props) {
  const { image, content } = option;
  // The `!!` turns an empty string into false. React Native doesn't allow a bare string inside a
  // `View`, not even an empty one.
  const label = !!content && (
    <Text numberOfLines={2} style={[styles.label, isSelected && styles.chosenLabel]}>
      {content}
    </Text>
  );

  return (
    <Touchable
      role="checkbox"
      aria-label={content ?? undefined}
      aria-checked={isSelected}
      style={[styles.cell, { width: getCellWidth(option, isLarge) }]}
      onPress={onPress}
    >
      {image ? (
        <>
          <AppImage source={{ uri: image }} style={[styles.picture, isSelected && styles.chosen]}>
            {isSelected && (
              <AppImage
                source={require('@/assets/images/styling/chosen_corner.svg')}
                style={styles.corner}
              />
            )}
          </AppImage>
          {label}
        </>
      ) : (
        <View style={[styles.capsule, isSelected && styles.chosen]}>{label}</View>
      )}
    </Touchable>
  );
}

/**
 * The picture has a transparent border from the start, so that it doesn't change its size when the
 * border gets its colour.
 */
const styles = StyleSheet.create({
  cell: { flexShrink: 1, gap: 5 },
  capsule: {
    minHeight: 33,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: '#ddd',
  },
  picture: { aspectRatio: 1, borderWidth: 1, borderColor: 'transparent' },
  chosen: { borderColor: colors.accent, backgroundColor: colors.tint },
  corner: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
  label: { fontSize: fontSize.small, lineHeight: 17, textAlign: 'center', color: colors.textSoft },
  chosenLabel: { color: colors.accent },
});
