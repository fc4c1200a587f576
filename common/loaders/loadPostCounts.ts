import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Her counts of posts, likes and followers. */
export const loadPostCounts = () =>
  loadHers(
    'post counts',
    async () => (await ask(SERVICE_TYPES.customerPhotos.QUERY_MY_CUSTOMER_CENTER, {})).me,
    ({ customer_photo, customer_follow_stats: follows }) => {
      const { currentCustomerStore } = rootStores;
      currentCustomerStore.customer_photo = customer_photo;
      if (!follows) return;
      currentCustomerStore.updateCustomerCountData(
        follows.followers_count,
        customer_photo?.liked_count ?? null,
        follows.following_count,
      );
    },
  );
