import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadUntilAnswered } from '../requests/loadUntilAnswered';
import { queryListTopBanners } from './queryListTopBanners';
import { updateCopyWritingData } from './updateCopyWritingData';

/**
 * The filter terms, and with them the texts and the list-top banners, which go stale at the same
 * moments. Until they have come the stores keep what they hold.
 */
export function getProductSearchSections() {
  loadUntilAnswered('filter terms', async () => {
    const { product_search_context: context } = await ask(
      SERVICE_TYPES.products.QUERY_PRODUCT_SEARCH_SECTIONS,
      {},
    );
    if (context) rootStores.filtersTermsStore.updateFilterTerms(context.product_search_sections);
  });
  updateCopyWritingData();
  queryListTopBanners();
}
