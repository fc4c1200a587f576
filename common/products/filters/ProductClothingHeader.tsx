/*
 * Draws a clothing list's header with the season title where the usual title would stand, followed
 * by the shared compact rows with the members' sizes. The callback given to the title puts the
 * season panel into the panel store, and an option picked there goes to chooseSeason with these
 * props.
 */
import { rootStores } from '@/stores';
import type { AppNavigation } from '../../navigation/AppNavigation';
import type { Column } from '../../viewability/Column';
import { chooseSeason } from '../season/chooseSeason';
import { MemberSeasonPanel } from '../season/MemberSeasonPanel';
import { SeasonTitle } from '../season/SeasonTitle';
import { CompactRows } from './header/CompactRows';
import type { FilterHeaderProps } from './header/FilterHeaderProps';
import { HeaderFrame } from './header/HeaderFrame';
import { TitleRow } from './header/TitleRow';

interface Props extends FilterHeaderProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  column?: Column;
}

/** Above a subscriber's clothing list. Its title is the season that comes first. */
export function ProductClothingHeader(props: Props) {
  const { hasTitle = true, navigation, openFilterView } = props;
  const { filtersTermsStore, panelStore } = rootStores;
  const selectedSeasonView = () =>
    panelStore.show(
      <MemberSeasonPanel
        navigation={navigation}
        selectedSeason={(option) => chooseSeason(option, props)}
      />,
    );

  // The false comes after the spread, so it wins over the caller's hasTitle. It also keeps the
  // frame's fit-first switch and bubble away, as both depend on the frame's own title.
  return (
    <HeaderFrame {...props} hasTitle={false}>
      {hasTitle && (
        <TitleRow openFilterView={openFilterView}>
          <SeasonTitle selectedSeasonView={selectedSeasonView} />
        </TitleRow>
      )}
      <CompactRows {...props} sizes={filtersTermsStore.memberInStockInSizes} />
    </HeaderFrame>
  );
}
