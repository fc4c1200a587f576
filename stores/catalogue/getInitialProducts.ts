import { toJS } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '../index';
import { filterNewFilterTerms } from './filterHelpers';

const NON_SUBSCRIBER_SORT = 'origin_brand_first_and_season_based_recommended';

/** Preloads the first page of clothing, so that a newcomer finds the list filled. */
export function getInitialProducts(): void {
  const { productsClothingStore, currentCustomerStore: customer } = rootStores;
  const filters = toJS(productsClothingStore.filters);
  const wasListEmpty = productsClothingStore.productHybird.length === 0;
  const { filter_terms, search_context } = filterNewFilterTerms(filters);
  const season = customer.season_sort_switch.selected_option;

  const variables = {
    filters: {
      ...filters,
      filter_terms,
      in_stock_in_my_size: Boolean(customer.productsSizeFilter),
      sort: customer.isSubscriber ? filters.sort : NON_SUBSCRIBER_SORT,
    },
    search_context,
    ...(season ? { sorts: { season } } : {}),
  };

  // A failure isn't shown: the list then loads its first page as usual.
  QNetwork(SERVICE_TYPES.products.QUERY_REFRESH_PRODUCTS, variables, ({ data }) => {
    if (wasListEmpty)
      productsClothingStore.updateInitialProducts(data.product_hybrid?.products ?? []);
  });
}
