/*
 * Draws a row of tags that scrolls sideways and works as a radio group. It holds no state: the
 * parent says which id is selected and gets the whole tag back on a tap.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

/**
 * NonMemberHomeFooter subtracts this to find its least height, and the `Bottom` shape in
 * sectionOrders repeats the 58 as a plain number, so a change here concerns both.
 */
export const TAG_BAR_HEIGHT = 58;

/**
 * Either field can be null. A null id never equals selectedId, so such a tag is never drawn as
 * selected.
 */
export type PhotoTag = Record<'id' | 'name', string | null>;

interface Props {
  photoTags: readonly PhotoTag[];
  selectedId: string;
  onPress(tag: PhotoTag): void;
}

export function PhotoTagBar({ photoTags, selectedId, onPress }: Props) {
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {photoTags.map((tag, place) => {
        const isSelected = tag.id === selectedId;
        // An unselected chip is a gradient too, of two equal colours, so a selection changes
        // colours and not the tree. The slop of 12 above and below brings the chip of 26 to a
        // touch height of 50, within the bar's 58.
        return (
          <Touchable
            activeOpacity={1}
            key={place}
            role="radio"
            aria-checked={isSelected}
            {...touchSlop({ top: 12, bottom: 12 })}
            onPress={() => onPress(tag)}
          >
            <LinearGradient
              colors={isSelected ? ['#f58560', colors.accent] : [colors.wash, colors.wash]}
              start={[0, 0]}
              end={[1, 0]}
              style={styles.chip}
            >
              <Text style={[styles.name, isSelected && styles.selected]}>{tag.name}</Text>
            </LinearGradient>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The radius of 13 is half the chip's height, which makes its ends round.
 */
const styles = StyleSheet.create({
  bar: { height: TAG_BAR_HEIGHT, backgroundColor: colors.white },
  chips: { paddingHorizontal: 16, alignItems: 'center', gap: 12 },
  chip: { height: 26, paddingHorizontal: 14, justifyContent: 'center', borderRadius: 13 },
  name: { fontSize: fontSize.small, color: colors.textSoft },
  selected: { fontWeight: '700', color: colors.white },
});
