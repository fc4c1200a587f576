import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Refreshes the banners above the product lists in the background; a failure keeps the last ones. */
export function queryListTopBanners() {
  const { productsOccasionStore, userPersonaStore } = rootStores;
  const portrait_id = userPersonaStore.portrait?.id ?? null;
  for (const display_position of ['clothing_list_top', 'accessory_list_top']) {
    QNetwork(
      SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP,
      { display_position, portrait_id },
      ({ data }) => {
        const banners = data.banner_group?.banners;
        if (banners?.length) productsOccasionStore.updateData(banners, display_position);
        else productsOccasionStore.clearData(display_position);
      },
    );
  }
}
