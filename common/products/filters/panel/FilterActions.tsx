/*
 * Draws the panel's reset and save buttons side by side. It holds no state: the caller decides
 * whether there is anything to reset and does the work in the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '../../../theme';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Text } from '../../../ui/text/Text';

interface Props {
  /**
   * Greys the reset button and stops its taps. Saving stays possible, even with nothing chosen.
   */
  resetDisabled: boolean;
  resetFilters: () => void;
  finishFilters: () => void;
}

export function FilterActions({ resetDisabled, resetFilters, finishFilters }: Props) {
  return (
    <View style={styles.row}>
      <Touchable
        disabled={resetDisabled}
        style={[styles.button, resetDisabled ? styles.disabled : styles.reset]}
        onPress={resetFilters}
      >
        <Text style={styles.text}>重置</Text>
      </Touchable>
      <Touchable style={[styles.button, styles.save]} onPress={finishFilters}>
        <Text style={styles.text}>保存筛选</Text>
      </Touchable>
    </View>
  );
}

/**
 * Both buttons have flex 1, so each takes half of the row whatever its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 44 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  reset: { backgroundColor: '#333' },
  disabled: { backgroundColor: '#ccc' },
  save: { backgroundColor: colors.accent },
  text: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
});
