/*
 * Describes the three lists of products in stock as data, and builds the query for a page from
 * such a description and her filter choices. `getSwapVariables` also reads from the shared store
 * whether she subscribes, at the time of the call, so equal arguments can give another sort later.
 * The occasion list differs most: it starts from a slot that is looked up through the stores and
 * not from a fixed term.
 */
import type { FilteredList } from '@/common/events/AppEvents';
import type { DropRepeats } from '@/common/paging/HeldPages';
import { notAmongLast20 } from '@/common/paging/pagingRules';
import type { ListFilters } from '@/common/products/filters/ListFilters';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';

export const PER_PAGE = 20;
const SEASON_SORT = 'season_first_and_newest';

/** What sets one list of products in stock apart from the others. */
export interface SwapListKind {
  productType: 'clothing' | 'accessory' | 'swap_occasion';
  defaultTerm?: string;
  /**
   * A function, so that the stores are read when it is called and not when this module loads.
   */
  getFirstOccasion?(): string | undefined;
  /** Until she changes a filter. */
  firstSort: string;
  /**
   * While she doesn't subscribe it beats both other sorts, also after a filter change. Without it
   * she gets the same sort as a subscriber.
   */
  nonSubscriberSort?: string;
  hasWeather: boolean;
  panelName: 'swap' | 'products';
  list: FilteredList;
  dropRepeats?: DropRepeats<CardProduct>;
  column: Column;
  filtersFloatFrom: number;
}

/** The search slot of her plan's occasion, which only the home tab's tile for it names. */
function getPlanOccasion() {
  const { currentCustomerStore, occasionStore } = rootStores;
  const code = currentCustomerStore.subscription?.subscription_type?.occasion;
  const tile = code ? occasionStore.banners.find(({ extra }) => extra === code) : undefined;
  // A link that ends in '/942' gives '942'. Without a plan, a matching tile or a link the result
  // is undefined.
  return tile?.link?.split('/').at(-1);
}

/**
 * `satisfies` checks these fields but keeps their exact types, so a spread of them counts towards
 * a full `SwapListKind`.
 */
const wholeKind = {
  firstSort: SEASON_SORT,
  nonSubscriberSort: 'area_based_popularity_recommended',
  panelName: 'swap',
  dropRepeats: notAmongLast20,
} satisfies Partial<SwapListKind>;

/**
 * Clothing and occasion share a column, so `list` is what tells their filter events apart.
 */
export const swapLists: Record<'clothing' | 'accessory' | 'occasion', SwapListKind> = {
  clothing: {
    ...wholeKind,
    productType: 'clothing',
    defaultTerm: 'clothing',
    hasWeather: true,
    list: 'swapClothing',
    column: Column.ToteSwapClothing,
    filtersFloatFrom: 180,
  },
  accessory: {
    ...wholeKind,
    productType: 'accessory',
    defaultTerm: 'accessory',
    hasWeather: false,
    list: 'swapAccessories',
    column: Column.ToteSwapAccessory,
    filtersFloatFrom: 135,
  },
  occasion: {
    productType: 'swap_occasion',
    getFirstOccasion: getPlanOccasion,
    firstSort: 'newest',
    hasWeather: true,
    panelName: 'products',
    list: 'swapOccasion',
    column: Column.ToteSwapClothing,
    filtersFloatFrom: 180,
  },
};

export function getSwapVariables(
  kind: SwapListKind,
  choices: ListFilters,
  page: number,
  wasFiltered: boolean,
) {
  const ownSort = wasFiltered ? SEASON_SORT : kind.firstSort;
  // A subscriber's clothing list starts with the season sort, a guest's with the area-based one.
  // The occasion list has no guest sort, so the `&&` yields undefined and her own sort stands:
  // 'newest', then the season sort once she has filtered.
  const sort = (!rootStores.currentCustomerStore.isSubscriber && kind.nonSubscriberSort) || ownSort;
  const variables = choices.toVariables({ page, per_page: PER_PAGE, in_stock: true, sort });
  const { temperature, ...filters } = variables.filters;
  // Spreading false adds nothing, so without weather the query has no `temperature` key at all,
  // whatever she chose.
  return { ...variables, filters: { ...filters, ...(kind.hasWeather && { temperature }) } };
}
