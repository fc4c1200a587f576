/*
 * Joins a text and a funnel icon into one press target for openFilterView.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Text } from '../../ui/text/Text';
import { FilterIcon } from './FilterIcon';

/** Stands at the right end of a row, as high as the row. */
export function AllFiltersButton({ openFilterView }: { openFilterView?: () => void }) {
  return (
    <Touchable style={styles.button} onPress={openFilterView}>
      <Text style={styles.text}>全部筛选</Text>
      <FilterIcon />
    </Touchable>
  );
}

/**
 * Stretching lets the full height of the row answer a tap, not just the line of text; alignItems
 * then centres the text and the icon within it.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: space.medium,
  },
  text: { fontSize: fontSize.small, color: colors.textSoft },
});
