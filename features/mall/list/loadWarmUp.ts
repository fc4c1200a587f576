import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

/** The banners behind the prices that announce a coming sale. */
export function loadWarmUp() {
  queryInBackground(
    SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP,
    { display_position: 'activity_warm_up' },
    (data) => rootStores.mallStore.updateActivityWarmUp(data.banner_group),
  );
}
