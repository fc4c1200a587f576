/*
 * Puts together the request variables for a page of an occasion's products from the chosen filters
 * and the customer in the store. A colour mood decides the sort before her subscription is looked
 * at, and it alone brings in her persona sizes.
 */
import type { ListFilters } from '@/common/products/filters/ListFilters';
import { getPersonaSizes } from '@/common/products/getPersonaSizes';
import { getSeasonSort } from '@/common/products/season/getSeasonSort';
import type { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';

export interface OccasionParams {
  /** The `id` is that of a search slot. */
  occasion: { id: string; name?: string | null };
  column?: Column;
  /** The occasion is a colour mood of her personal closet. */
  isPersonalClosetColors?: boolean;
  inAccessory?: boolean;
}

function getSort(isColourMood?: boolean) {
  if (isColourMood) return 'clothing_first_and_color_bright';
  return rootStores.currentCustomerStore.isSubscriber
    ? 'fashion_recommended_for_customer_group'
    : 'area_based_popularity_recommended';
}

export function getOccasionVariables(
  { isPersonalClosetColors, inAccessory }: Omit<OccasionParams, 'occasion'>,
  choices: ListFilters,
  page: number,
) {
  const { productsSizeFilter } = rootStores.currentCustomerStore;
  const sizes = isPersonalClosetColors ? getPersonaSizes() : undefined;
  // A size filter of null is sent as false, whereas accessories leave the key out. An empty list
  // of sizes is truthy and is still sent, as [].
  return {
    ...choices.toVariables({
      page,
      sort: getSort(isPersonalClosetColors),
      ...(!inAccessory && { in_stock_in_my_size: Boolean(productsSizeFilter) }),
      ...(sizes && { in_stock_in_sizes: sizes }),
    }),
    ...getSeasonSort(),
  };
}
