import type { Paging } from '../../core/pageOf';

type List = string[] | null;

interface Filters extends Paging {
  sort?: string | null;
  ids?: List;
  /** "clothing", "accessory", or a category's slug. */
  filter_terms?: List;
  color_families?: List;
  temperature?: List;
  in_stock_in_sizes?: List;
  in_stock_in_my_size?: boolean | null;
  in_brand_ids?: List;
  in_product_mall?: boolean | null;
  activated_since?: string | null;
}

interface Section {
  product_search_slots?: { id: number; selected?: boolean | null }[] | null;
}

/** What every list of products takes. */
export interface ListArguments {
  filters?: Filters | null;
  search_context?: { product_search_sections?: Section[] | null } | null;
  sorts?: { season?: string | null } | null;
}
