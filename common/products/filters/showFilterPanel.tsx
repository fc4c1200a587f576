import { rootStores } from '@/stores';
import { ANIMATION_TYPES } from '@/stores/app/panelAnimations';
import FiltersContainer from './FiltersContainer';
import type { FilterPanelProps } from './panel/FilterPanelProps';

/** Slides the filter panel in. Its list hears of a saved change by `filtersSaved`. */
export function showFilterPanel(props: FilterPanelProps): void {
  rootStores.panelStore.show(<FiltersContainer {...props} />, {
    animationType: ANIMATION_TYPES.SLIDE_LEFT,
  });
}
