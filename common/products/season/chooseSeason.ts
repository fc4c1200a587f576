import { DeviceEventEmitter } from 'react-native';
import { rootStores } from '@/stores';
import { Column } from '../../viewability/Column';
import { FILTER_EVENTS } from '../filters/FILTER_EVENTS';

interface List {
  onRefresh?: () => void;
  column?: Column;
}

/** The choice stays on the device: the server's season replaces it at the next start or sign-in. */
export function chooseSeason(option: string, { onRefresh, column }: List): void {
  const { currentCustomerStore, panelStore } = rootStores;
  const { season_sort_switch } = currentCustomerStore;
  currentCustomerStore.season_sort_switch = { ...season_sort_switch, selected_option: option };
  panelStore.hide();
  onRefresh?.();
  // The clothing list behind an occasion's list is sorted by the same season.
  if (column === Column.ProductsOccasion) {
    DeviceEventEmitter.emit(FILTER_EVENTS.onRefreshProductsClothing);
  }
}
