import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Refreshes the lists' season sorting in the background; a failure keeps the last setting. */
export function getSeason() {
  QNetwork(SERVICE_TYPES.me.QUERY_SEASON, {}, ({ data }) => {
    const { currentCustomerStore, guideStore } = rootStores;
    if (!data.season_change_prompt) return;

    // A new season is worth showing the lists' season guide once more.
    if (data.season_change_prompt.option !== currentCustomerStore.season_change_prompt) {
      guideStore.productSeasonGuide = false;
    }
    currentCustomerStore.updateSeasonSortSwitch(data.season_sort_switch, data.season_change_prompt);
  });
}
