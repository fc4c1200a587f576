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
export async function queryBannersAt(position: string): Promise<Banner[]> {
  const { banner_group } = await ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
    display_position: position,
    portrait_id: rootStores.userPersonaStore.portrait?.id ?? null,
  });
  return banner_group?.banners ?? [];
}

/** A group's banners, for `bannerHomeStore`. */
export async function queryBannerGroup(name: string) {
  if (NEW_BANNER_GROUP.includes(name)) return queryBannersAt(name);
  const { banner_group } = await ask(SERVICE_TYPES.banner.QUERY_BANNER_GROUP, { name });
  return banner_group?.banners;
}

export function storeOccasions(banners: Banner[]) {
  rootStores.occasionStore.updateOccasion({ data: { banner_group: { banners } } });
}
