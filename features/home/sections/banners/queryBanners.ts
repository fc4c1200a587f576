import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { Banner } from '@/stores/records';

/** The groups that are asked by display position. All others are asked by name. */
const NEW_BANNER_GROUP = [
  'non_subscriber_home_top_5_9',
  'non_subscriber_home_rental_process_5_9',
  'non_subscriber_home_showcase_5_9',
  'home_occasion_6_31',
  'activity_home_page_banner',
];

/** The banners of a position, as they suit her persona. */
export function queryBannersAt(position: string, onAnswer: (banners: Banner[]) => void) {
  return ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
    display_position: position,
    portrait_id: rootStores.userPersonaStore.portrait?.id ?? null,
  }).then((data) => onAnswer(data.banner_group?.banners ?? []));
}

/** Loads a group into `bannerHomeStore`, which keeps what it has after a failure. */
export function queryBannerGroup(name: string, storeKey = name) {
  const { updateBanners } = rootStores.bannerHomeStore;
  if (NEW_BANNER_GROUP.includes(name)) {
    return queryBannersAt(name, (banners) => updateBanners(storeKey, banners));
  }
  return ask(SERVICE_TYPES.banner.QUERY_BANNER_GROUP, { name }).then((data) =>
    updateBanners(storeKey, data.banner_group?.banners),
  );
}

export function queryOccasions(position: string) {
  return queryBannersAt(position, (banners) =>
    rootStores.occasionStore.updateOccasion({ data: { banner_group: { banners } } }),
  );
}
