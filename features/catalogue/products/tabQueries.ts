/** What the two lists of the products tab ask the service. */
import { SERVICE_TYPES } from '@/api';
import { toQueryVariables } from '@/common/products/filters/toQueryVariables';
import { getSeasonSort } from '@/common/products/season/getSeasonSort';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';
import { LISTS_IN_FILTERS } from '@/stores/catalogue/toggleFilter';

const MEMBER_SORT = 'fashion_recommended_for_customer_group';
const FIT_FIRST_SORT = 'in_my_size_fashion_recommended_for_customer_group';
const NON_MEMBER_CLOTHING_SORT = 'season_first_and_newest';

/**
 * Builds what both lists send. The store's choices and `more` go through toQueryVariables
 * together, so a caller adds only its page, its sort and the like.
 */
function getVariables<Store extends FilterChoices, More extends object>(
  kind: 'clothing' | 'accessory',
  store: Store,
  more: More,
) {
  const { isSubscriber, viewableProductIds } = rootStores.currentCustomerStore;
  // Without viewed products the key is left out, not sent as an empty list: spreading false adds
  // nothing. The ids are copied, so later views don't alter a request already built.
  const sendsViewed = !isSubscriber && viewableProductIds.length > 0;
  return {
    ...toQueryVariables(store, more, kind),
    ...(sendsViewed && { input_back_product_ids: [...viewableProductIds] }),
  };
}

/**
 * Fit-first overrides the usual sort: a member with the switch on asks with FIT_FIRST_SORT, and
 * with it off with MEMBER_SORT.
 */
export function getClothingVariables(page: number, isFitFirst: boolean) {
  const { productsClothingStore, currentCustomerStore: customer } = rootStores;
  const usualSort = customer.isValidSubscriber ? MEMBER_SORT : NON_MEMBER_CLOTHING_SORT;
  // The season's keys are spread last and the spread is shallow, so a key they share with the rest
  // is replaced whole, not merged.
  return {
    ...getVariables('clothing', productsClothingStore, {
      page,
      in_stock_in_my_size: Boolean(customer.productsSizeFilter),
      sort: isFitFirst ? FIT_FIRST_SORT : usualSort,
    }),
    ...getSeasonSort(),
  };
}

/** A signed-in customer's feed has collections, looks and photos among its products. */
export async function askClothing(variables: ReturnType<typeof getClothingVariables>) {
  const { QUERY_PRODUCTS_HYBRID, QUERY_REFRESH_PRODUCTS, QUERY_PRODUCTS } = SERVICE_TYPES.products;
  // The customer's id decides the shape of the answer as well as the query. useClothingList looks
  // for `products` to choose the store method that takes the page.
  if (rootStores.currentCustomerStore.id) {
    const { product_hybrid: hybrid } = await ask(QUERY_PRODUCTS_HYBRID, variables);
    return hybrid && { hybrid };
  }

  const { filters, search_context } = variables;
  const isFiltered =
    search_context ||
    LISTS_IN_FILTERS.some((name) => name !== 'filter_terms' && filters[name].length > 0);
  // Page 1 without choices asks the refresh query. Page 2, or page 1 with a search context or one
  // entry in a counted list, asks the ordinary one. Entries in filter_terms don't count.
  const { product_hybrid } = await (filters.page === 1 && !isFiltered
    ? ask(QUERY_REFRESH_PRODUCTS, variables)
    : ask(QUERY_PRODUCTS, variables));
  // An empty array still passes as a page without products. Only a missing one becomes null.
  return product_hybrid?.products ? { products: product_hybrid.products } : null;
}

/**
 * A subscriber's sort is fixed, whatever the store holds. Others get the sort chosen in the store.
 */
export function getAccessoryVariables(page: number) {
  const { productsAccessoryStore: store, currentCustomerStore } = rootStores;
  const sort = currentCustomerStore.isSubscriber ? MEMBER_SORT : store.filters.sort;
  return getVariables('accessory', store, { page, sort });
}

export async function askAccessories(page: number) {
  const data = await ask(SERVICE_TYPES.products.QUERY_PRODUCTS, getAccessoryVariables(page));
  return data.product_hybrid?.products ?? null;
}
