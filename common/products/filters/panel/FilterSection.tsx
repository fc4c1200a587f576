/*
 * Draws one section of the filter panel as a heading over a wrapping grid of chips. Heading and
 * terms come from the section, and the remaining props go to each chip as they are, so the chips
 * of a section share one selection, one disabled flag and one handler.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../../theme';
import { Text } from '../../../ui/text/Text';
import { keyOf, labelOf } from '../terms';
import { FilterItem, type FilterItemProps } from './FilterItem';

/**
 * The title and key are left out because they are worked out from each term.
 */
type Props = PropsWithChildren<Omit<FilterItemProps, 'title' | 'keyName'>>;

/** A heading over its chips, three in a row. The children stand beside the heading. */
export function FilterSection({ children, ...chip }: Props) {
  // The section is read from chip and not taken out of it, since each chip hands it back with its
  // key.
  const { heading, terms } = chip.section;
  return (
    <View role="group" aria-label={heading} style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        {children}
      </View>
      <View style={styles.chips}>
        {terms.map((term) => (
          <View key={keyOf(term)} style={styles.cell}>
            <FilterItem {...chip} title={labelOf(term)} keyName={keyOf(term)} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Three cells make 99.99%, just under the full width, so the third still fits and the fourth
 * wraps.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingBottom: space.medium, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 46,
    paddingHorizontal: space.medium,
  },
  heading: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, paddingHorizontal: 10 },
  cell: { alignItems: 'center', width: '33.33%' },
});
