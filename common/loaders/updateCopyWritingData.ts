import { SERVICE_TYPES } from '@/api';
import { QForAnybody } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Refreshes the service's texts in the background; a failure keeps the saved ones. */
export function updateCopyWritingData() {
  QForAnybody(
    SERVICE_TYPES.common.QUERY_COPYWRITING_ADJUSTMENTS,
    { portrait_id: rootStores.userPersonaStore.portrait?.id ?? null },
    ({ data }) => rootStores.copyWritingStore.setCopywriting(data.copywriting_adjustments ?? null),
  );
}
