import { rootStores } from '@/stores';
import { queryBannerGroup, queryBannersAt, storeOccasions } from '../sections/banners/queryBanners';

const loadGroup = async (name: string) =>
  rootStores.bannerHomeStore.updateBanners(name, await queryBannerGroup(name));

/** Loads the pictures of a non-member's home ahead. What fails, the home asks for itself. */
export const queryNonSubscriberData = () =>
  Promise.allSettled([
    loadGroup('non_subscriber_home_top_5_9'),
    loadGroup('non_subscriber_home_rental_process_5_9'),
    loadGroup('non_subscriber_home_showcase_5_9'),
    queryBannersAt('non_subscriber_home_occasion_5').then(storeOccasions),
    queryBannersAt('home_brand_not_subscriber').then(rootStores.brandHomeStore.updateBanners),
  ]);
