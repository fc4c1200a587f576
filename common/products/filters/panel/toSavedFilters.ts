/*
 * Turns a draft into the message for the list that opened the panel. It finds that list from the
 * panel's type and name, lays the draft's choices over the filters the panel was opened with, and
 * then puts defaults back where a list would otherwise lack them.
 */
import type { FilteredList, PanelChoice } from '../../../events/AppEvents';
import { isWholeKind } from '../terms';
import type { FilterPanelProps } from './FilterPanelProps';
import type { PanelDraft } from './PanelDraft';

/** A saved draft, as the list that opened the panel hears of it. */
export function toSavedFilters(
  panel: FilterPanelProps,
  { lists, isOnFitFirstSwitch }: PanelDraft,
): PanelChoice {
  const { productType, filterSelectionsDefault } = panel.data;
  const list = getList(panel);
  // A new object, so the assignments below leave the panel's own filters as they were. Keys that
  // the draft lacks are kept.
  const filters = { ...panel.data.filters, ...lists };

  // 'occasion' is no whole kind, so its default has to be named here.
  if (productType === 'occasion') {
    filters.filter_terms = withDefault(lists.filter_terms, 'clothing');
  } else if (isWholeKind(productType)) {
    filters.filter_terms = withDefault(lists.filter_terms, productType);
    if (list === 'occasion' && filterSelectionsDefault) {
      filters.filter_selections = withDefault(lists.filter_selections, filterSelectionsDefault);
    }
  }

  // Only the clothing list is told about the fit-first switch.
  if (list !== 'clothing') return { list, filters };
  // Fit-first goes by her measures, in place of sizes.
  if (isOnFitFirstSwitch) filters.in_stock_in_sizes = [];
  return { list, filters, isOnFitFirstSwitch };
}

/** The default stands in a list only while nothing else does. */
function withDefault(keys: readonly string[], fallback: string): string[] {
  // With the fallback 'clothing', both [] and ['clothing'] give ['clothing'], while ['clothing',
  // '1'] gives ['1'].
  const others = keys.filter((key) => key !== fallback);
  return others.length > 0 ? others : [fallback];
}

function getList({ name, data }: FilterPanelProps): FilteredList {
  switch (data.productType) {
    case 'clothing':
      if (name === 'swap') return 'swapClothing';
      return name === 'products' ? 'clothing' : 'occasion';
    case 'accessory':
      if (name === 'swap') return 'swapAccessories';
      return name === 'products' ? 'accessories' : 'occasion';
    case 'occasion':
      return 'occasion';
    case 'brand':
      return 'brand';
    case 'collection':
      return 'collection';
    case 'swap_occasion':
      return 'swapOccasion';
    case 'satisfied':
    case 'satisfied-clothing':
    case 'satisfied-accessory':
      return 'perfectCloset';
    case 'mall':
      return name === 'mallCollection' ? 'mallCollection' : 'mall';
    default:
      return name === 'swap' ? 'swapCloset' : 'closet';
  }
}
