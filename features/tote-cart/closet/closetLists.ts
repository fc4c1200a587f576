import { SERVICE_TYPES } from '@/api';
import type { FilteredList } from '@/common/events/AppEvents';
import { toQueryVariables } from '@/common/products/filters/toQueryVariables';
import { ask } from '@/common/requests/ask';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';
import { hearts } from '@/stores/hearts';
import type { RentalProduct } from '@/stores/product/CardProduct';

export type ClosetType = 'all' | 'clothing' | 'accessory';
export type ClosetPage = { products: readonly RentalProduct[] | null };

export const TYPE_NAMES: Record<ClosetType, string> = {
  all: '全部',
  clothing: '衣服',
  accessory: '配饰',
};
export const ALL_TYPES = ['all', 'clothing', 'accessory'] as const;
export const PER_PAGE = 20;

/** What sets one list of her own products apart from the others. */
export interface ClosetListKind {
  title: string;
  /** Of the tabs. It opens on the first, unless its route names another. */
  types: readonly [ClosetType, ...ClosetType[]];
  request(variables: ReturnType<typeof getClosetVariables>): Promise<ClosetPage>;
  /** See `LoaderSettings`. */
  countGone?(listed: readonly RentalProduct[], answer?: ClosetPage): number;
  sort: string;
  /** Only a list with this sort has the switch. */
  fitFirstSort?: string;
  panelName: 'products' | 'swap';
  productType: 'closet' | 'satisfied';
  list: FilteredList;
  column: Column;
  inSwap?: true;
  /** Where the card with the perfect scores leads. Without it there is no card. */
  statsRoute?: 'SatisfiedClosetController' | 'SwapSatisfiedClosetController';
  /** Rows that count before the first product in the report data. */
  reportedHeaderRows: number;
  /** In design points, like the next. Without it the filters stay once they reach the top. */
  filtersFloatFrom?: number;
  toTopFrom: number;
}

/** What she takes out stays in the list, so that a slip can be taken back. */
function countFormerWishes(listed: readonly RentalProduct[], answer?: ClosetPage) {
  const wishes = new Set(rootStores.closetStore.closetIds);
  const isKnown = ({ id }: RentalProduct) =>
    !answer?.products || hearts.isKnownTo(answer.products, hearts.key('closet', id));
  return listed.filter((product) => !wishes.has(product.id ?? '') && isKnown(product)).length;
}

const wishes = {
  title: '收藏单品',
  request: (variables) => ask(SERVICE_TYPES.closet.QUERY_CLOSET, variables),
  countGone: countFormerWishes,
  sort: 'closet_stock_first',
  fitFirstSort: 'in_my_size_in_stock_in_closet',
  productType: 'closet',
  column: Column.Closet,
  toTopFrom: 195,
} satisfies Partial<ClosetListKind>;

const perfectScores = {
  title: '满分单品',
  types: ALL_TYPES,
  request: (variables) => ask(SERVICE_TYPES.closet.QUERY_SATISFIED_CLOSET, variables),
  sort: 'perfect_stock_first',
  panelName: 'products',
  productType: 'satisfied',
  list: 'perfectCloset',
  reportedHeaderRows: 0,
  toTopFrom: 145,
} satisfies Partial<ClosetListKind>;

export const closetLists: Record<'wish' | 'swapWish' | 'perfect' | 'swapPerfect', ClosetListKind> =
  {
    wish: {
      ...wishes,
      types: ALL_TYPES,
      panelName: 'products',
      list: 'closet',
      statsRoute: 'SatisfiedClosetController',
      reportedHeaderRows: 2,
    },
    swapWish: {
      ...wishes,
      types: ['clothing', 'accessory'],
      panelName: 'swap',
      list: 'swapCloset',
      inSwap: true,
      statsRoute: 'SwapSatisfiedClosetController',
      reportedHeaderRows: 0,
      filtersFloatFrom: 195,
    },
    perfect: { ...perfectScores, column: Column.SatisfiedCloset },
    swapPerfect: { ...perfectScores, column: Column.SwapSatisfiedCloset },
  };

/** Stands among the categories while she has chosen none. */
export const defaultTermOf = (type: ClosetType) => (type === 'all' ? undefined : type);

export const getFirstType = ({ types }: ClosetListKind, wanted?: ClosetType) =>
  types.find((type) => type === wanted) ?? types[0];

export function getClosetVariables(
  { sort, fitFirstSort = sort }: Pick<ClosetListKind, 'sort' | 'fitFirstSort'>,
  choices: FilterChoices,
  page: number,
  isFitFirst: boolean,
) {
  return toQueryVariables(choices, {
    page,
    per_page: PER_PAGE,
    sort: isFitFirst ? fitFirstSort : sort,
  });
}
