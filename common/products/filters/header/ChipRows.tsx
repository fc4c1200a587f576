/*
 * Turns terms into rows of filter chips. ChipRow ties a row to one kind of term and hands its
 * chips the chosen lists and the select handler; the other two rows feed it from the stores, with
 * the occasions or with a section of the chosen category.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { rootStores } from '@/stores';
import { getFilterSecondFilterTermsWithId } from '@/stores/catalogue/filterHelpers';
import type { FilterKind } from '@/stores/catalogue/toggleFilter';
import { FilterTermChip } from '../FilterTermChip';
import { FilterTermRow, type FilterTermRowProps } from '../FilterTermRow';
import type { Chips } from './useChips';

interface Props extends Omit<FilterTermRowProps, 'renderItem'> {
  chips: Chips;
  kind: NonNullable<FilterKind>;
}

/** The terms of one kind. */
export function ChipRow({ chips, kind, ...row }: Props) {
  return (
    <FilterTermRow
      {...row}
      renderItem={({ item }) => (
        <FilterTermChip<NonNullable<FilterKind>> item={item} typeName={kind} {...chips} />
      )}
    />
  );
}

/**
 * Passes isAwaited while the search sections are still empty, and redraws when the store fills
 * them.
 */
export const OccasionRow = observer(({ chips }: Pick<Props, 'chips'>) => {
  const { occasions, product_search_sections: sections } = rootStores.filtersTermsStore;
  return (
    <ChipRow
      chips={chips}
      kind="OCCASION"
      data={occasions}
      isAwaited={sections.length === 0}
      hasSeparator
    />
  );
});

/** Refines a single chosen category by its first section. The panel offers the others too. */
export const SecondLevelRow = observer(({ chips }: Pick<Props, 'chips'>) => {
  const [category, ...others] = chips.filters.filter_terms;
  // With ['a', 'b'] chosen, others is ['b'], so no section is looked up and the row goes away.
  const [section] = others.length > 0 ? [] : getFilterSecondFilterTermsWithId(category);
  if (!section) return null;
  // The key gives each category a row of its own, so nothing that the row held for the last
  // category carries over to the next.
  return (
    <ChipRow
      key={category}
      chips={chips}
      kind={`section ${section.title}`}
      data={section.data}
      hasSeparator
      style={styles.secondLevel}
    />
  );
});

const styles = StyleSheet.create({
  secondLevel: { backgroundColor: '#fafafa' },
});
