import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';

/** The service's texts. Until they have come the saved ones stay. */
export const updateCopyWritingData = () =>
  loadUntilAnswered('texts', async () => {
    const data = await ask(SERVICE_TYPES.common.QUERY_COPYWRITING_ADJUSTMENTS, {
      portrait_id: rootStores.userPersonaStore.portrait?.id ?? null,
    });
    rootStores.copyWritingStore.setCopywriting(data.copywriting_adjustments ?? null);
  });
