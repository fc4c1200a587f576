/*
 * Starts one load for each of the two list positions, and stores or clears that position's banners
 * by its answer.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';

/** The banners above the product lists. Until they have come the last ones stay. */
export function queryListTopBanners() {
  const { productsOccasionStore, userPersonaStore } = rootStores;
  for (const display_position of ['clothing_list_top', 'accessory_list_top']) {
    // The position is also the load's key, so the two don't count as the same load.
    loadUntilAnswered(display_position, async () => {
      // Read inside the callback, so that each run asks with the persona of that moment.
      const portrait_id = userPersonaStore.portrait?.id ?? null;
      const { banner_group } = await ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
        display_position,
        portrait_id,
      });
      if (banner_group?.banners?.length) {
        productsOccasionStore.updateData(banner_group.banners, display_position);
      } else productsOccasionStore.clearData(display_position);
    });
  }
}
