import { rootStores } from '@/stores';

/** What a query sends so that garments for her season come first. */
export function getSeasonSort(): { sorts?: { season: string } } {
  const { selected_option: season } = rootStores.currentCustomerStore.season_sort_switch;
  return season ? { sorts: { season } } : {};
}
