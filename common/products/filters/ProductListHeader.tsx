/*
 * Picks the rows of chips that suit a kind of list and puts them in the common frame. The rows
 * share one copy of the chosen lists and one handler from useChips, which calls updateFilters and
 * then onRefresh. The terms come from the shared store, and as an observer the header redraws when
 * they change.
 */
import { observer } from 'mobx-react';
import { rootStores } from '@/stores';
import type { Column } from '../../viewability/Column';
import { chooseSeason } from '../season/chooseSeason';
import { SeasonButton } from '../season/SeasonButton';
import { SeasonOptions } from '../season/SeasonOptions';
import { ChipRow, OccasionRow, SecondLevelRow } from './header/ChipRows';
import type { FilterHeaderProps } from './header/FilterHeaderProps';
import { getCategoryTerms } from './header/getCategoryTerms';
import { HeaderFrame } from './header/HeaderFrame';
import { useChips } from './header/useChips';

interface Props extends FilterHeaderProps {
  /** For the mall: "clothing" or "accessory", or nothing for both. */
  collectionProductType?: string | null;
  /**
   * Leaves out the colour row. A mall list has none in any case.
   */
  hiddenColors?: boolean;
  column?: Column;
}

/** In any other list the choice would change nothing. */
const SORTED_BY_SEASON = ['brand', 'occasion'];

/** One row of chips for each kind of term that the list can be filtered by. */
export const ProductListHeader = observer((props: Props) => {
  const { filterType, collectionProductType, hiddenColors, hasTitle = true } = props;
  const { filtersTermsStore, panelStore } = rootStores;
  const { filterTermsAccessory, colorFamilies, temperature } = filtersTermsStore;
  const chips = useChips(props);
  // For the mall this drops the title and the second-level, colour and occasion rows, whatever the
  // other props say.
  const isMall = filterType === 'mall';
  // For a mall without a collectionProductType these are the clothing terms, and the accessory
  // terms get a second row below. With "accessory" they are the accessory terms themselves, so
  // that second row is left out.
  const categories = getCategoryTerms(filterType, collectionProductType);

  // The chosen option is applied with the props of the drawing that made this function.
  const selectedSeasonView = () =>
    panelStore.show(<SeasonOptions selectedSeason={(option) => chooseSeason(option, props)} />);

  return (
    <HeaderFrame {...props} hasTitle={hasTitle && !isMall}>
      <ChipRow chips={chips} kind="FILTER_TERMS" data={categories} />
      {!isMall && <SecondLevelRow chips={chips} />}
      {isMall && !collectionProductType && (
        <ChipRow chips={chips} kind="FILTER_TERMS" data={filterTermsAccessory} hasSeparator />
      )}
      {!isMall && !hiddenColors && (
        <ChipRow chips={chips} kind="COLOR_FAMILIES" data={colorFamilies} hasSeparator />
      )}
      {!isMall && filterType !== 'occasion' && <OccasionRow chips={chips} />}
      {filterType !== 'accessory' && (
        <ChipRow
          chips={chips}
          kind="TEMPERATURE"
          data={temperature}
          hasSeparator
          renderComponent={() =>
            SORTED_BY_SEASON.includes(filterType ?? '') && (
              <SeasonButton selectedSeasonView={selectedSeasonView} />
            )
          }
        />
      )}
    </HeaderFrame>
  );
});
