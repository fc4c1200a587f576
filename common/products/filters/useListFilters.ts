import { useState } from 'react';
import type { FilterEventName } from './FILTER_EVENTS';
import { getChosenFilters } from './getChosenFilters';
import { type FilterDefaults, ListFilters } from './ListFilters';
import type { FilterPanelProps, ProductType } from './panel/FilterPanelProps';
import { showFilterPanel } from './showFilterPanel';
import { useSavedFilters } from './useSavedFilters';

interface Settings extends FilterDefaults, Omit<FilterPanelProps, 'data'> {
  productType: ProductType;
  /** The one that the panel sends for this `name` and `productType`. */
  event: FilterEventName;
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
  const { defaultTerm, occasionId, firstOccasionId, ...list } = settings;
  const { productType, event, reload, fixedSizes, ...panel } = list;
  const [choices] = useState(() => new ListFilters({ defaultTerm, occasionId, firstOccasionId }));

  useSavedFilters(event, (saved) => {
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
