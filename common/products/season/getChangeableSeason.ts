import { rootStores } from '@/stores';

/** The season that comes first in the lists, or null when there is nothing to choose from. */
export function getChangeableSeason(): string | null {
  const { options, selected_option } = rootStores.currentCustomerStore.season_sort_switch;
  return options.length > 0 ? selected_option : null;
}
