/*
 * Draws the compact header rows from a single useChips result, so that the chips and the summary
 * agree on what is chosen. The caller passes the sizes, since they depend on who is looking. On a
 * list about an occasion the occasion row is left out.
 */
import { observer } from 'mobx-react';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { ChipRow, OccasionRow, SecondLevelRow } from './ChipRows';
import type { FilterHeaderProps } from './FilterHeaderProps';
import { getCategoryTerms } from './getCategoryTerms';
import { MultipleFilterRow } from './MultipleFilterRow';
import { useChips } from './useChips';

/** The rows above the clothing list: chips for categories and occasions, a summary of the rest. */
export const CompactRows = observer((props: FilterHeaderProps & { sizes: readonly Term[] }) => {
  const { filterType, sizes, openFilterView } = props;
  const chips = useChips(props);

  return (
    <>
      <ChipRow chips={chips} kind="FILTER_TERMS" data={getCategoryTerms(filterType)} />
      <SecondLevelRow chips={chips} />
      {filterType !== 'occasion' && <OccasionRow chips={chips} />}
      <MultipleFilterRow filters={chips.filters} sizes={sizes} openFilterView={openFilterView} />
    </>
  );
});
