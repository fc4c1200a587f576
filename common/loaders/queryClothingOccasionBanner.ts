import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Refreshes the banners above a product list in the background; a failure keeps the last ones. */
export function queryClothingOccasionBanner(position: 'clothing_list_top' | 'accessory_list_top') {
  const { productsOccasionStore, userPersonaStore } = rootStores;
  QNetwork(
    SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP,
    { display_position: position, portrait_id: userPersonaStore.portrait?.id ?? null },
    ({ data }) => {
      const banners = data.banner_group?.banners;
      if (banners?.length) productsOccasionStore.updateData(banners, position);
      else productsOccasionStore.clearData(position);
    },
  );
}
