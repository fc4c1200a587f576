import { ANIMATION_TPYES } from '@/common/ui/layers/panelAnimations';
import { rootStores } from '@/stores';
import FiltersContainer from './FiltersContainer';
import type { FilterPanelProps } from './panel/FilterPanelProps';

/** Slides the filter panel in. The list hears of a saved change through one of `FILTER_EVENTS`. */
export function showFilterPanel(props: FilterPanelProps): void {
  rootStores.panelStore.show(<FiltersContainer {...props} />, {
    animationType: ANIMATION_TPYES.SLIDE_LEFT,
  });
}
