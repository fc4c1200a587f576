/*
 * Asks for the customer's own figures through `loadHers` and merges them into the customer store
 * under the names that the answer uses.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Her counts of posts, likes and followers. */
export const loadPostCounts = () =>
  loadHers(
    'post counts',
    async () => (await ask(SERVICE_TYPES.customerPhotos.QUERY_MY_CUSTOMER_CENTER, {})).me,
    (me) => {
      const { customer_photo, customer_follow_stats: follows } = me;
      // When `follows` is null the spread adds no keys, so neither count is handed over as
      // undefined.
      storeAnswer(rootStores.currentCustomerStore, me, {
        customer_photo,
        ...(follows && {
          followers_count: follows.followers_count,
          following_count: follows.following_count,
        }),
      });
    },
  );
