/*
 * Asks for the customer's styling service, stores the answer and then calls `onEnd`.
 */
import { SERVICE_TYPES } from '@/api';
import type { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { RecommendService } from '@/stores/catalogue/RecommendServiceStore';
import type { Maybe } from '@/stores/records';

/** Puts her styling service into the stores. `onEnd` gets nothing without one, or after a failure. */
export function loadStylingService(
  sender: Sender,
  onEnd: (service?: Maybe<RecommendService>) => void,
) {
  const { recommendServiceStore, currentCustomerStore } = rootStores;
  sender.query(
    SERVICE_TYPES.recommendService.QUERY_ME_RECOMMEND_SERVICE,
    {},
    {
      // The stores are filled before `onEnd`, which may read them. Without `me` they stay as they
      // were; with `me` but no service, they are given that empty value.
      onAnswer({ me }) {
        if (me) {
          recommendServiceStore.update(me.recommend_service);
          currentCustomerStore.updateRecommendService(me.recommend_service);
        }
        onEnd(me?.recommend_service);
      },
      failureText: null,
      onFailure: () => onEnd(),
    },
  );
}
