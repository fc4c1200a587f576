/*
 * Draws a sideways scrolling row of chips, one for each term that getChips finds in the choices,
 * each with the term's translated name and a cross. A press hands the chip's kind and key to
 * onDrop and changes nothing here, so the owner of the choices has to drop the term. As a MobX
 * observer the row redraws when observable choices it has read change.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { translateTerms } from '@/common/products/filters/translateTerms';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { FilterChoices, FilterKind } from '@/stores/catalogue/toggleFilter';
import { getChips } from './getChips';

interface Props {
  choices: FilterChoices;
  onDrop(kind: FilterKind, key: string): void;
}

export const ClosetFilterChips = observer(({ choices, onDrop }: Props) => {
  const chips = getChips(choices);
  // Without chips the row takes no height at all, not even its bottom padding of 10.
  if (chips.length === 0) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ kind, key }, place) => (
        <Touchable key={place} style={styles.chip} onPress={() => onDrop(kind, key)}>
          <Text style={styles.label}>{translateTerms(key)}</Text>
          <Icon name="close" size={12} color={colors.white} />
        </Touchable>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.medium, paddingBottom: 10, gap: space.small },
  chip: {
    height: 28,
    paddingLeft: 12,
    paddingRight: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: 14,
    backgroundColor: colors.text,
  },
  label: { fontSize: fontSize.small, color: colors.white },
});
