import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_RECOMMEND_SERVICE } from '@/api/groups/recommendService';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';

/** The stores hold the service as soon as it is found. */
function storeService({ me }: ResultOf<typeof QUERY_ME_RECOMMEND_SERVICE>) {
  const service = me?.recommend_service;
  if (!service?.recommend_service_type) return null;
  rootStores.recommendServiceStore.update(service);
  rootStores.currentCustomerStore.updateRecommendService(service);
  return service;
}

/** For whoever has left it, after a change of hers. */
export const renewStylingService = () =>
  loadHers(
    'styling service',
    async () => (await ask(SERVICE_TYPES.recommendService.QUERY_ME_RECOMMEND_SERVICE, {})).me,
    (me) => storeService({ me }),
  );

export const useStylingService = () =>
  useNeededAnswer(SERVICE_TYPES.recommendService.QUERY_ME_RECOMMEND_SERVICE, storeService);
