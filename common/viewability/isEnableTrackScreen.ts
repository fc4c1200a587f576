/**
 * Membership in this fixed set of route names decides whether a route's lists are recorded. The
 * match is exact and case-sensitive, and a null or undefined name gives false, like a route that
 * isn't listed.
 */
const TRACKED_ROUTES = new Set([
  'Home',
  'Accessory',
  'Clothing',
  'Brand',
  'Collection',
  'SwapCollection',
  'LookBooks',
  'NewArrivalHomeDetail',
  'Details',
  'ProductOutstock',
  'Closet',
  'SwapCloset',
  'SatisfiedCloset',
  'SwapSatisfiedCloset',
  'CustomerPhotoDetails',
  'CurrentCustomerHome',
  'OtherCustomerHome',
  'CustomerPhotosReviewed',
  'CustomerPhotoFinished',
  'ProductCustomerPhoto',
  'ProductsOccasion',
  'SearchProductResult',
  'SelectionProducts',
  'OccasionCollection',
  'JustInStock',
]);

/** Whether the lists of a route record what she sees. */
export const isEnableTrackScreen = (routeName?: string | null) =>
  TRACKED_ROUTES.has(routeName ?? '');
