import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';

/** The lists' season sorting. Until it has come the last setting stays. */
export const getSeason = () =>
  loadUntilAnswered('season', async () => {
    const data = await ask(SERVICE_TYPES.me.QUERY_SEASON, {});
    const { currentCustomerStore, guideStore } = rootStores;
    if (!data.season_change_prompt) return;

    // A new season is worth showing the lists' season guide once more.
    if (data.season_change_prompt.option !== currentCustomerStore.season_change_prompt) {
      guideStore.productSeasonGuide = false;
    }
    currentCustomerStore.updateSeasonSortSwitch(data.season_sort_switch, data.season_change_prompt);
  });
