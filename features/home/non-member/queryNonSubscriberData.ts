import { rootStores } from '@/stores';
import { queryBannerGroup, queryBannersAt, queryOccasions } from '../sections/banners/queryBanners';

/** Loads the pictures of a non-member's home ahead. What fails, the home asks for itself. */
export const queryNonSubscriberData = () =>
  Promise.allSettled([
    queryBannerGroup('non_subscriber_home_top_5_9'),
    queryBannerGroup('non_subscriber_home_rental_process_5_9'),
    queryBannerGroup('non_subscriber_home_showcase_5_9'),
    queryOccasions('non_subscriber_home_occasion_5'),
    queryBannersAt('home_brand_not_subscriber', rootStores.brandHomeStore.updateBanners),
  ]);
