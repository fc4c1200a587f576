/*
 * Draws one button for each slot in a row that scrolls sideways. It keeps no state: the chosen
 * place comes in as `selected`, a press hands the new place to `onSelect`, and the highlight moves
 * once the parent passes it back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Slot } from './useSections';

interface Props {
  data: readonly Slot[];
  /**
   * An index into `data`, not a slot's id. Out of range, it highlights nothing.
   */
  selected: number;
  onSelect(place: number): void;
}

/** The themes that the stylist has picked products for. */
export function CollocationRecommended({ data, selected, onSelect }: Props) {
  // The place is key, highlight and reported value in one, so two themes with the same name stay
  // apart.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {data.map(({ name }, place) => (
        <Touchable
          key={place}
          role="tab"
          aria-selected={place === selected}
          style={[styles.button, place === selected && styles.filled]}
          onPress={() => onSelect(place)}
        >
          <Text style={[styles.name, place === selected && styles.selectedName]}>{name}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * A radius of 16 is half the height of 32, which rounds the ends fully. `filled` changes colours
 * alone, so choosing a button doesn't move its neighbours.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(16), paddingBottom: 14, gap: space.small },
  button: {
    height: 32,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#dcdcdc',
  },
  filled: { borderColor: colors.accent, backgroundColor: colors.accent },
  name: { fontSize: 13, color: colors.textSoft },
  selectedName: { color: colors.white },
});
