import { useState } from 'react';
import type { FilteredList } from '../../events/AppEvents';
import { getChosenFilters } from './getChosenFilters';
import { type FilterDefaults, ListFilters } from './ListFilters';
import type { FilterPanelProps, ProductType } from './panel/FilterPanelProps';
import { showFilterPanel } from './showFilterPanel';
import { useSavedFilters } from './useSavedFilters';

interface Settings extends FilterDefaults, Omit<FilterPanelProps, 'data'> {
  productType: ProductType;
  /** As the panel calls it, by this `name` and `productType`. */
  list: FilteredList;
  /** Sizes that the list is limited to. The bar shows them, but she can't change them. */
  fixedSizes?: string[];
  /** Loads the list again from its first page. */
  reload(): void;
}

/**
 * The filters of an observer screen that holds its own, with the props of its controls:
 *
 *     <ProductListHeader {...headerProps} />
 *     <ButtonFilters {...barProps} />
 */
export function useListFilters(settings: Settings) {
  const { defaultTerm, occasionId, firstOccasionId, ...others } = settings;
  const { productType, list, reload, fixedSizes, ...panel } = others;
  const [choices] = useState(() => new ListFilters({ defaultTerm, occasionId, firstOccasionId }));

  useSavedFilters(list, (saved) => {
    choices.apply(saved);
    reload();
  });

  const openFilterView = () =>
    showFilterPanel({
      ...panel,
      data: {
        productType,
        filters: getChosenFilters(choices),
        filterSelectionsDefault: occasionId,
      },
    });

  return {
    choices,
    headerProps: {
      hasTitle: false,
      hiddenColors: panel.hiddenColors,
      collectionProductType: panel.collectionProductType,
      filters: getChosenFilters(choices),
      updateFilters: choices.toggle,
      onRefresh: reload,
      openFilterView,
    },
    barProps: {
      productsStore: {
        filters: { ...choices.filters, in_stock_in_sizes: fixedSizes },
        filter_selections: choices.filter_selections,
        secondFilterTerms: choices.secondFilterTerms,
      },
      openFilterView,
    },
  };
}
