import type { PanelFilters } from '@/stores/catalogue/applyPanelFilters';

/** What the filter panel sends when it is saved: one event for each kind of list. */
export const FILTER_EVENTS = {
  onRefreshProductsClothing: 'onRefreshProductsClothing',
  onRefreshProductsAccessory: 'onRefreshProductsAccessory',
  onRefreshProductsOccasion: 'onRefreshProductsOccasion',
  onRefreshProductsBrand: 'onRefreshProductsBrand',
  onRefreshProductsCollection: 'onRefreshProductsCollection',
  onRefreshProductsCloset: 'onRefreshProductsCloset',
  onRefreshSatisfiedProductsCloset: 'onRefreshSatisfiedProductsCloset',
  onRefreshSwapColletionClothing: 'onRefreshSwapColletionClothing',
  onRefreshSwapColletionAccessory: 'onRefreshSwapColletionAccessory',
  onRefreshSwapColletionOccasion: 'onRefreshSwapColletionOccasion',
  onRefreshSwapColletionCloset: 'onRefreshSwapColletionCloset',
  onRefreshMallProducts: 'onRefreshMallProducts',
  onRefreshMallCollection: 'onRefreshMallCollection',
} as const;

export type FilterEventName = keyof typeof FILTER_EVENTS;

/** A change of season sends "onRefreshProductsClothing" with no payload at all. */
export interface FilterEventPayload {
  filters: Required<PanelFilters>;
  /** For the clothing list of the products tab only. */
  isOnFitFirstSwitch?: boolean;
}
