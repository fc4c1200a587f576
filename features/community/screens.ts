/*
 * Pairs the community routes with functions that load their screens' modules. Nothing is loaded
 * while this object is built: a module runs when its function is first called, and later calls get
 * the same module from the cache. `require` gives an untyped result, so each entry casts it to the
 * type of the module at the same path.
 */
import type { Screens } from '@/common/navigation/route';
import type { communityRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const communityScreens: Screens<typeof communityRoutes> = {
  // The path stands twice, and the compiler doesn't compare the two. Change both together, or the
  // types describe another module than the one that runs.
  CustomerPhotoDetails: () =>
    require('./photos/CustomerPhotoDetailsContainer') as typeof import('./photos/CustomerPhotoDetailsContainer'),
  // This route and ProductCustomerPhoto load one container, so a change in it reaches both.
  CustomerPhotoFinished: () =>
    require('./photos/TheCustomerPhotoContainer') as typeof import('./photos/TheCustomerPhotoContainer'),
  ProductCustomerPhoto: () =>
    require('./photos/TheCustomerPhotoContainer') as typeof import('./photos/TheCustomerPhotoContainer'),
  CustomerPhotosReviewed: () =>
    require('./photos/CustomerPhotosReviewedContainer') as typeof import('./photos/CustomerPhotosReviewedContainer'),
  RelatedToteProducts: () =>
    require('./posting/RelatedToteProductsContainer') as typeof import('./posting/RelatedToteProductsContainer'),
  TaggingCustomerPhotos: () =>
    require('./posting/TaggingCustomerPhotosContainer') as typeof import('./posting/TaggingCustomerPhotosContainer'),
  MyCustomerPhotos: () =>
    require('./posting/MyCustomerPhotosContainer') as typeof import('./posting/MyCustomerPhotosContainer'),
  SubmitCustomerPhoto: () =>
    require('./posting/SubmitCustomerPhotoContainer') as typeof import('./posting/SubmitCustomerPhotoContainer'),
  SearchProduct: () =>
    require('./posting/SearchProductContainer') as typeof import('./posting/SearchProductContainer'),
  Stylist: () =>
    require('./posting/StylistContainer') as typeof import('./posting/StylistContainer'),
  MemberDressingList: () =>
    require('./photos/MemberDressingListContainer') as typeof import('./photos/MemberDressingListContainer'),
  CurrentCustomerHome: () =>
    require('./customer-home/CurrentCustomerHomeContainer') as typeof import('./customer-home/CurrentCustomerHomeContainer'),
  OtherCustomerHome: () =>
    require('./customer-home/OtherCustomerHomeContainer') as typeof import('./customer-home/OtherCustomerHomeContainer'),
};
