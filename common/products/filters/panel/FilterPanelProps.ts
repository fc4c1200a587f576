import type { PanelFilters } from '@/stores/catalogue/toggleFilter';

type ByKind<List extends string> = List | `${List}-clothing` | `${List}-accessory`;

export type ProductType =
  | 'clothing'
  | 'accessory'
  | 'occasion'
  | 'brand'
  | 'collection'
  | 'swap_occasion'
  | 'mall'
  | ByKind<'closet'>
  | ByKind<'satisfied'>;

export interface FilterPanelProps {
  /** The family of the list that opens the panel. */
  name: 'products' | 'occasion' | 'satisfied' | 'swap' | 'mall' | 'mallCollection';
  data: {
    productType: ProductType;
    filters: PanelFilters;
    /** The occasion that the list is about. */
    filterSelectionsDefault?: string;
  };
  isOnFitFirstSwitch?: boolean;
  hiddenColors?: boolean;
  /** For the mall: "clothing" or "accessory", or nothing for both. */
  collectionProductType?: string | null;
}
