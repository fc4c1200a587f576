import type { ViewProps } from 'react-native';
import type { FilterKind, PanelFilters } from '@/stores/catalogue/toggleFilter';

/** What a list hands to any of the filter headers. */
export interface FilterHeaderProps extends Pick<ViewProps, 'style' | 'onLayout'> {
  /** A new record at every drawing: see `getChosenFilters`. */
  filters: PanelFilters;
  /** Needless when `filters` holds them. */
  secondFilterTerms?: string[];
  filterType?: string;
  hasTitle?: boolean;
  /** Chooses or drops one term. */
  updateFilters: (kind: FilterKind, key: string) => void;
  /** Loads the list again from its first page. */
  onRefresh?: () => void;
  openFilterView?: () => void;
  isOnFitFirstSwitch?: boolean;
  onToggleFitFirstSwitch?: (isOn: boolean) => void;
}
