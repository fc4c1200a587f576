import { SERVICE_TYPES } from '@/api';
import { QForAnybody } from '@/api/gateway';
import { rootStores } from '@/stores';
import { queryListTopBanners } from './queryListTopBanners';
import { updateCopyWritingData } from './updateCopyWritingData';

/**
 * Refreshes the filter terms in the background, and with them the texts and the list-top banners,
 * which go stale at the same moments. A failure keeps what the stores hold.
 */
export function getProductSearchSections() {
  QForAnybody(SERVICE_TYPES.products.QUERY_PRODUCT_SEARCH_SECTIONS, {}, ({ data }) => {
    const context = data.product_search_context;
    if (context) rootStores.filtersTermsStore.updateFilterTerms(context.product_search_sections);
  });
  updateCopyWritingData();
  queryListTopBanners();
}
