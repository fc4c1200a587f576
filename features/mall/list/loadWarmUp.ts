/*
 * Asks for the banner group at the `activity_warm_up` position and puts it into the mall store, so
 * callers get the result from there and not from a return value.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { loadUntilAnswered } from '@/common/requests/loadUntilAnswered';
import { rootStores } from '@/stores';

/** The banners behind the prices that announce a coming sale. */
export const loadWarmUp = () =>
  loadUntilAnswered('coming sale', async () => {
    const variables = { display_position: 'activity_warm_up' };
    const data = await ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, variables);
    rootStores.mallStore.updateActivityWarmUp(data.banner_group);
  });
