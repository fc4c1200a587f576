/*
 * Draws a filter term that a tap chooses or drops. FilterTermChip boils the filters down to a key,
 * a label and a boolean, and the memoized Chip compares its props, so a new filters object alone
 * doesn't redraw a chip whose state is the same. No choice is held here: a tap reports key and
 * kind through didSelected, and the new state comes back through the filters.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { listOfKind, type PanelFilters } from '@/stores/catalogue/toggleFilter';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/pictures/Icon';
import { Text } from '../../ui/text/Text';
import { chosenLook, chosenState } from './chipLook';
import { ROW_HEIGHT } from './FilterTermRow';
import { keyOf, labelOf } from './terms';

interface Props<Kind extends string> {
  item: Term;
  /** A list's filters, or just the chosen keys of this kind. */
  filters: PanelFilters | string[];
  /** The kind of term. */
  typeName: Kind;
  /** While it stays the same function, a tap redraws only the chips that change. */
  didSelected(key: string, typeName: Kind): void;
}

export function FilterTermChip<Kind extends string>({
  item,
  filters,
  typeName,
  didSelected,
}: Props<Kind>) {
  const key = keyOf(item);
  // An array already holds the chosen keys; otherwise listOfKind names the list to look in. If
  // that list is missing, the term counts as not chosen.
  const chosen = Array.isArray(filters) ? filters : filters[listOfKind(typeName)];
  return (
    <Chip
      termKey={key}
      label={labelOf(item)}
      isChosen={!!chosen?.includes(key)}
      typeName={typeName}
      didSelected={didSelected}
    />
  );
}

interface ChipProps extends Pick<Props<string>, 'typeName' | 'didSelected'> {
  termKey: string;
  label: string;
  isChosen: boolean;
}

const Chip = memo(({ termKey, label, isChosen, typeName, didSelected }: ChipProps) => (
  <Touchable
    {...chosenState(isChosen)}
    style={styles.target}
    onPress={() => didSelected(termKey, typeName)}
  >
    <View style={[styles.pill, isChosen && chosenLook.pill]}>
      <Text style={[styles.label, isChosen && chosenLook.text]}>{label}</Text>
      {isChosen && <Icon name="close" size={12} color={colors.accent} style={styles.close} />}
    </View>
  </Touchable>
));

/**
 * The target has the full row height of 42 around a pill of 26, so a tap up to 8 above or below
 * the pill still counts.
 */
const styles = StyleSheet.create({
  target: { justifyContent: 'center', height: ROW_HEIGHT, paddingHorizontal: 2 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 26,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: 'transparent',
  },
  label: { fontSize: 13, color: colors.textSoft },
  close: { marginLeft: 2, marginRight: -2 },
});
