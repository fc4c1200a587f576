import type { Screens } from '@/common/navigation/route';
import type { communityRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const communityScreens: Screens<typeof communityRoutes> = {
  CustomerPhotoDetails: () => require('./photos/CustomerPhotoDetailsContainer'),
  CustomerPhotoFinished: () => require('./photos/TheCustomerPhotoContainer'),
  ProductCustomerPhoto: () => require('./photos/TheCustomerPhotoContainer'),
  CustomerPhotosReviewed: () => require('./photos/CustomerPhotosReviewedContainer'),
  RelatedToteProducts: () => require('./posting/RelatedToteProductsContainer'),
  TaggingCustomerPhotos: () => require('./posting/TaggingCustomerPhotosContainer'),
  MyCustomerPhotos: () => require('./posting/MyCustomerPhotosContainer'),
  SubmitCustomerPhoto: () => require('./posting/SubmitCustomerPhotoContainer'),
  SearchProduct: () => require('./posting/SearchProductContainer'),
  Stylist: () => require('./posting/StylistContainer'),
  MemberDressingList: () => require('./photos/MemberDressingListContainer'),
  CurrentCustomerHome: () => require('./customer-home/CurrentCustomerHomeContainer'),
  OtherCustomerHome: () => require('./customer-home/OtherCustomerHomeContainer'),
};
