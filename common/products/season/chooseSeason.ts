import { rootStores } from '@/stores';

/** The choice stays on the device: the server's season replaces it at the next start or sign-in. */
export function chooseSeason(option: string, { onRefresh }: { onRefresh?: () => void }): void {
  const { currentCustomerStore, panelStore } = rootStores;
  const { season_sort_switch } = currentCustomerStore;
  currentCustomerStore.season_sort_switch = { ...season_sort_switch, selected_option: option };
  panelStore.hide();
  onRefresh?.();
}
