/*
 * Turns a saved draft into the name and payload of an event, without sending it. The panel's
 * family and product type decide the name. The payload lays the draft's lists over the opener's
 * filters, then puts back the defaults that a list about a kind or an occasion can't do without.
 */
import { FILTER_EVENTS, type FilterEventName, type FilterEventPayload } from '../FILTER_EVENTS';
import { isWholeKind } from '../terms';
import type { FilterPanelProps } from './FilterPanelProps';
import type { PanelDraft } from './PanelDraft';

/** The event that hands a saved draft to the list that opened the panel. */
export function getSaveEvent(
  panel: FilterPanelProps,
  { lists, isOnFitFirstSwitch }: PanelDraft,
): [FilterEventName, FilterEventPayload] {
  const { productType, filterSelectionsDefault } = panel.data;
  const event = getEventName(panel);
  // Filters that the draft doesn't hold stay as the opener had them. The record is new, so the
  // lists replaced below stay untouched in the draft and the opener.
  const filters = { ...panel.data.filters, ...lists };

  // An occasion list falls back to "clothing" and not to its own product type, so it needs a
  // branch of its own.
  if (productType === 'occasion') {
    filters.filter_terms = withDefault(lists.filter_terms, 'clothing');
  } else if (isWholeKind(productType)) {
    filters.filter_terms = withDefault(lists.filter_terms, productType);
    // When a list about an occasion is saved with no occasion chosen, it returns to its own.
    if (event === FILTER_EVENTS.onRefreshProductsOccasion && filterSelectionsDefault) {
      filters.filter_selections = withDefault(lists.filter_selections, filterSelectionsDefault);
    }
  }

  // Only this event carries the fit-first switch; for the others the payload is the filters alone.
  if (event !== FILTER_EVENTS.onRefreshProductsClothing) return [event, { filters }];
  // Fit-first goes by her measures, in place of sizes.
  if (isOnFitFirstSwitch) filters.in_stock_in_sizes = [];
  return [event, { filters, isOnFitFirstSwitch }];
}

/** The default stands in a list only while nothing else does. */
function withDefault(keys: readonly string[], fallback: string): string[] {
  // With the fallback 'clothing', ['clothing', 'dress'] gives ['dress'], while [] and ['clothing']
  // both give ['clothing'].
  const others = keys.filter((key) => key !== fallback);
  return others.length > 0 ? others : [fallback];
}

/**
 * For clothing and accessories, any family other than "swap" and "products" shares the occasion
 * event.
 */
function getEventName({ name, data }: FilterPanelProps): FilterEventName {
  switch (data.productType) {
    case 'clothing':
      if (name === 'swap') return 'onRefreshSwapColletionClothing';
      return name === 'products' ? 'onRefreshProductsClothing' : 'onRefreshProductsOccasion';
    case 'accessory':
      if (name === 'swap') return 'onRefreshSwapColletionAccessory';
      return name === 'products' ? 'onRefreshProductsAccessory' : 'onRefreshProductsOccasion';
    case 'occasion':
      return 'onRefreshProductsOccasion';
    case 'brand':
      return 'onRefreshProductsBrand';
    case 'collection':
      return 'onRefreshProductsCollection';
    case 'swap_occasion':
      return 'onRefreshSwapColletionOccasion';
    case 'satisfied':
    case 'satisfied-clothing':
    case 'satisfied-accessory':
      return 'onRefreshSatisfiedProductsCloset';
    case 'mall':
      return name === 'mallCollection' ? 'onRefreshMallCollection' : 'onRefreshMallProducts';
    // Of the product types, only the three closet ones get here.
    default:
      return name === 'swap' ? 'onRefreshSwapColletionCloset' : 'onRefreshProductsCloset';
  }
}
