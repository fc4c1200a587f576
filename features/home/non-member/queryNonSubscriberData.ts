import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import { type Answer, QNetwork } from '@/api/gateway';
import type { QUERY_NEW_BANNER_GROUP } from '@/api/groups/banner';
import { rootStores } from '@/stores';

type GroupAnswer = Answer<ResultOf<typeof QUERY_NEW_BANNER_GROUP>>;

/** In the background: after a failure the stores keep what they had. */
function queryGroup(position: string, onAnswer: (answer: GroupAnswer) => void) {
  QNetwork(
    SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP,
    { display_position: position, portrait_id: rootStores.userPersonaStore.portrait?.id ?? null },
    onAnswer,
  );
}

export function queryNewBanners(position: string) {
  queryGroup(position, ({ data }) =>
    rootStores.bannerHomeStore.updateBanners(position, data.banner_group?.banners),
  );
}

export function queryOccasions() {
  queryGroup('non_subscriber_home_occasion_5', (answer) =>
    rootStores.occasionStore.updateOccasion(answer),
  );
}

export function queryNonSubscriberBrands() {
  queryGroup('home_brand_not_subscriber', ({ data }) =>
    rootStores.brandHomeStore.updateBanners(data.banner_group?.banners),
  );
}

/** Loads the pictures of the home that a non-member sees. */
export function queryNonSubscriberData() {
  queryNewBanners('non_subscriber_home_top_5_9');
  queryNewBanners('non_subscriber_home_rental_process_5_9');
  queryNewBanners('non_subscriber_home_showcase_5_9');
  queryOccasions();
  queryNonSubscriberBrands();
}
