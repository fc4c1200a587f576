/*
 * Draws the slots of one day as a scrolling list of rows and reports the tapped one; the selection
 * belongs to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { Slot } from './callbackTimes';

interface Props {
  /**
   * Labels must differ within the list, as they are the React keys.
   */
  timeFields: Slot[];
  selectedItem?: Slot;
  onSelect(slot: Slot): void;
}

export function TimeFieldList({ timeFields, selectedItem, onSelect }: Props) {
  return (
    <ScrollView style={styles.list}>
      {timeFields.map((slot, place) => {
        // Compared by identity, so `selectedItem` must come from `timeFields` itself.
        const isSelected = slot === selectedItem;
        return (
          <Touchable
            key={slot.label}
            role="radio"
            aria-checked={isSelected}
            style={[styles.row, place % 2 === 0 && styles.shaded]}
            onPress={() => onSelect(slot)}
          >
            <Text style={[styles.label, isSelected && styles.selectedLabel]}>{slot.label}</Text>
            {isSelected && <Icon name="check" size={18} color={colors.accent} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The list's 166 is what the header of 44 and the tabs of 40 leave of the questionnaire's 250.
 * Three rows of 44 fit, and 34 of the fourth hint at more.
 */
const styles = StyleSheet.create({
  list: { height: 166 },
  row: { height: 44, paddingHorizontal: 30, flexDirection: 'row', alignItems: 'center' },
  shaded: { backgroundColor: colors.wash },
  label: { flex: 1, fontSize: fontSize.body, color: colors.text },
  selectedLabel: { color: colors.accent },
});
