import { HeldPages } from '@/common/paging/HeldPages';
import type { Pages } from '@/common/paging/PagedLoader';
import { onlyOnce, whileFull } from '@/common/paging/pagingRules';
import { ListFilters } from '@/common/products/filters/ListFilters';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';
import type { RentalProduct } from '@/stores/product/CardProduct';
import { type ClosetPage, type ClosetType, defaultTermOf, PER_PAGE } from './closetLists';

/** Where a closet list keeps her choices and its products. */
export interface ClosetState {
  choices: FilterChoices;
  pages: Pages<ClosetPage> & { items: readonly RentalProduct[] };
}

/** For a list that lives and dies with its screen. */
export const newClosetState = (type: ClosetType): ClosetState => ({
  choices: new ListFilters({ defaultTerm: defaultTermOf(type) }),
  pages: new HeldPages<ClosetPage, RentalProduct>(() => ({
    itemsOf: (data) => data.products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: onlyOnce,
  })),
});
