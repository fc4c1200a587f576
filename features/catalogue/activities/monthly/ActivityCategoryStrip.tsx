/*
 * Shows the categories as a row of chips that scrolls sideways, with an opener for the full panel
 * fixed over its right end. The screen uses it twice, in the header and as a pinned copy. Both get
 * the same categories and so agree on the choice, but each keeps its own sideways scroll position.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { chosenState } from '@/common/products/filters/chipLook';
import { keyOf, labelOf } from '@/common/products/filters/terms';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { Categories } from './Categories';

interface Props {
  categories: Categories;
  onOpenPanel(): void;
  /**
   * Applied after the strip's own style, so the caller can place it and override it.
   */
  style?: StyleProp<ViewStyle>;
}

export function ActivityCategoryStrip({ categories, onOpenPanel, style }: Props) {
  const { terms, chosen, toggle } = categories;
  // The opener follows the scroll view and is absolute, so the chips pass beneath it and fade out
  // before the arrow. The faded part belongs to the button too and opens the panel.
  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {terms.map((term) => (
          <ActivityCategoryChip
            key={keyOf(term)}
            label={labelOf(term)}
            isChosen={chosen.includes(keyOf(term))}
            onPress={() => toggle(keyOf(term))}
          />
        ))}
      </ScrollView>
      <Touchable aria-label="全部品类" style={styles.opener} onPress={onOpenPanel}>
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', colors.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
        <View style={styles.arrow}>
          <Icon name="chevron-down" size={13} color={colors.textSoft} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The touch area has the strip's full height of 44 around a chip of 26, so a tap up to 9 above or
 * below the chip still counts.
 */
function ActivityCategoryChip(props: { label: string; isChosen: boolean; onPress(): void }) {
  const { label, isChosen, onPress } = props;
  return (
    <Touchable {...chosenState(isChosen)} style={styles.touch} onPress={onPress}>
      <View style={[styles.chip, isChosen && styles.chosenChip]}>
        <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The opener covers 42 + 44 = 86 at the right. Scrolled to the end, the last chip stops 70 + 2 =
 * 72 from the edge: clear of the arrow, with 14 of it under the faint start of the fade. A smaller
 * right padding would push it further under.
 */
const styles = StyleSheet.create({
  strip: { height: 44, overflow: 'hidden', backgroundColor: colors.white },
  row: { paddingLeft: 8, paddingRight: 70 },
  touch: { height: 44, justifyContent: 'center', paddingHorizontal: 2 },
  chip: { height: 26, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 13 },
  chosenChip: { backgroundColor: colors.accent },
  label: { fontSize: 13, color: '#333' },
  chosenLabel: { color: colors.white },
  opener: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  fade: { width: 42 },
  arrow: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
