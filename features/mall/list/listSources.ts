/** Where each of the mall's product lists gets its pages. */
import { SERVICE_TYPES } from '@/api';
import { untilEmpty, whileFull } from '@/common/paging/pagingRules';
import type { ListFilters } from '@/common/products/filters/ListFilters';
import { ask } from '@/common/requests/ask';
import { Column } from '@/common/viewability/Column';
import type { CardProduct } from '@/stores/product/CardProduct';
import type { Asked, Maybe } from '@/stores/records';
import type { MallCollectionParams } from '../routes';

/**
 * Serves both as the page size that is sent and as the size that `whileFull` gets. The two must
 * stay equal, or a collection would end too early or ask too long.
 */
const PER_PAGE = 20;
const IN_MALL = { in_product_mall: true, sort: 'in_product_mall' } as const;

/** Its card shows both prices. */
export type MallProduct = CardProduct & Asked<{ member_price: number; full_price: number }>;

export interface MallPage {
  products: Maybe<readonly MallProduct[]>;
  title?: Maybe<string>;
  /** Decides which filter rows show. */
  productType?: Maybe<string>;
}

/**
 * Set by the source and not by her choices. `getListVariables` spreads these last, so they win
 * over a key of the same name.
 */
interface FixedFilters {
  per_page?: number;
  in_product_mall?: boolean;
  sort: 'in_product_mall' | 'display_order' | null;
}

/**
 * One list as `useMallList` needs it: `fixed` and `defaultTerm` shape the variables, `request`
 * brings the service's answer into the form of a `MallPage`, and `hasMore` decides from the
 * products whether to go on.
 */
export interface ListSource {
  fixed: FixedFilters;
  /** Asked for while she has chosen no category. */
  defaultTerm?: string;
  /** Without it the answer names the list. */
  title?: string;
  request(variables: ListVariables): Promise<MallPage>;
  hasMore(products: readonly unknown[]): boolean;
}

export function getListVariables(
  { fixed, defaultTerm }: Pick<ListSource, 'fixed' | 'defaultTerm'>,
  choices: ListFilters,
  page: number,
) {
  // Her choices carry no page of their own; it is added below, so the same choices serve for each
  // page.
  const { filters, search_context } = choices.toVariables({});
  const { filter_terms = [], temperature } = filters;
  // A search counts as a choice too, so the default does not narrow it. With nothing chosen
  // `allProducts` asks for ['clothing'], with ['dresses'] chosen for just that, and a source
  // without a default sends an empty list.
  const takesDefault = defaultTerm && filter_terms.length === 0 && !search_context;
  return {
    filters: {
      filter_terms: takesDefault ? [defaultTerm] : filter_terms,
      temperature,
      page,
      ...fixed,
    },
    search_context,
  };
}

type ListVariables = ReturnType<typeof getListVariables>;

/**
 * Sends no `per_page`, so there is no known size to measure a full page by. Its pages bring
 * neither title nor product type.
 */
export const allProducts: ListSource = {
  fixed: IN_MALL,
  defaultTerm: 'clothing',
  hasMore: untilEmpty,
  async request(variables) {
    const data = await ask(SERVICE_TYPES.products.QUERY_PRODUCTS, variables);
    return { products: data.product_hybrid?.products };
  },
};

/**
 * Unlike the other lists, it is not limited to `in_product_mall` and sends a null sort.
 */
const rentedProducts: ListSource = {
  fixed: { per_page: PER_PAGE, sort: null },
  title: '我穿过的',
  hasMore: untilEmpty,
  async request(variables) {
    const data = await ask(SERVICE_TYPES.mall.QUERY_MALL_RENTED_PRODUCTS, variables);
    return { products: data.mall_summary?.rented_products, productType: 'clothing' };
  },
};

const brandProducts = (brand: MallCollectionParams['brand']): ListSource => ({
  fixed: { per_page: PER_PAGE, ...IN_MALL },
  title: `商城购买（ ${brand?.name ?? ''} )`,
  hasMore: untilEmpty,
  // The brand joins the filters here because `getListVariables` knows nothing of it. Her other
  // filters stay in force beside it.
  async request({ filters, search_context }) {
    const data = await ask(SERVICE_TYPES.products.QUERY_PRODUCTS, {
      filters: { ...filters, in_brand_ids: [brand?.id ?? ''] },
      search_context,
    });
    return { products: data.product_hybrid?.products, productType: 'clothing' };
  },
});

/**
 * Has no title of its own: title and product type both come with the answer. The id goes beside
 * the filters, not among them.
 */
const collectionProducts = (id: Maybe<string>, sort: FixedFilters['sort']): ListSource => ({
  fixed: { per_page: PER_PAGE, sort },
  hasMore: whileFull(PER_PAGE),
  async request(variables) {
    const data = await ask(SERVICE_TYPES.collections.QUERY_COLLCTION_DETAIL, { id, ...variables });
    // An answer without a collection gives undefined fields instead of throwing.
    const { products, title, product_type } = data.browse_collection ?? {};
    return { products, title: title?.trim(), productType: product_type };
  },
});

/**
 * The column decides first, so an id is used only when neither the rented products nor a brand is
 * asked for.
 */
export function getCollectionSource({ column, id, brand }: MallCollectionParams): ListSource {
  if (column === Column.MallRentedProducts) return rentedProducts;
  if (column === Column.MallBrand) return brandProducts(brand);
  // The sales collection sends a null sort, any other collection `display_order`.
  return collectionProducts(id, column === Column.MallSalesCollection ? null : 'display_order');
}
