/** This area's routes, each with the parameters that it takes. */
export interface CommunityRoutes {
  CustomerPhotoDetails: object | undefined;
  CustomerPhotoFinished: object | undefined;
  ProductCustomerPhoto: object | undefined;
  CustomerPhotosReviewed: object | undefined;
  RelatedToteProducts: object | undefined;
  TaggingCustomerPhotos: object | undefined;
  MyCustomerPhotos: object | undefined;
  SubmitCustomerPhoto: object | undefined;
  SearchProduct: object | undefined;
  Stylist: object | undefined;
  MemberDressingList: object | undefined;
  CurrentCustomerHome: object | undefined;
  OtherCustomerHome: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends CommunityRoutes {}
}
