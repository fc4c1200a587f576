import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ProductsTabName, RouteName, TabName } from '@/common/navigation/ScreenProps';
import type { RouteTable } from './RouteTable';

/** The table below must hold exactly these: the declared routes that no other navigator has. */
type MainRouteName = Exclude<RouteName, 'root' | 'Guide' | TabName | ProductsTabName>;

/** The swipe-back gesture can't close the screen; its own controls and the back key still do. */
const noSwipe = { gestureEnabled: false } as const;
const fromBottom = { animation: 'slide_from_bottom' } as const;

/** What the main stack opens above `root`. Pushes and links name these routes: don't respell them. */
// biome-ignore format: one line a route
export const mainRoutes = {
  // common
  WebPage: { screen: 'CommonWebPage' },

  // catalogue
  Brand: { screen: 'BrandContainer' },
  BrandsPage: { screen: 'BrandsContainer' },
  Collection: { screen: 'CollectionContainer' },
  HybridCollctions: { screen: 'HybridCollctionsContainer' },
  ProductsOccasion: { screen: 'ProductsOccasionContainer' },
  SelectionProducts: { screen: 'SelectionProductListContainer' },
  LookBooks: { screen: 'LookBooksContainer' },
  ProductLooks: { screen: 'ProductLooksContainer' },
  NewArrivalHomeDetail: { screen: 'NewArrivalHomeDetailContainer' },
  SearchInput: { screen: 'SearchInputContainer' },
  SearchProductResult: { screen: 'SearchProductResultContainer', options: { animation: 'none' } },
  SpecialActivity: { screen: 'SpecialActivityContainer' },
  MothActivity: { screen: 'MothActivityContainer' },
  JustInStock: { screen: 'JustInStockContainer' },
  ProductsViewableRecord: { screen: 'ProductsViewableRecordContainer' },

  // product
  Details: { screen: 'ProductDetailsContainer' },
  MallProductDetails: { screen: 'ProductDetailsContainer' },
  GiftProductDetail: { screen: 'GiftProductDetailContainer' },
  ProductDetailsTutorial: { screen: 'ProductDetailsTutorialContainer' },
  SizeChart: { screen: 'ProductSizeChartContainer' },
  ProductOutstock: { screen: 'ProductOutstock' },

  // payments
  Contract: { screen: 'ContractContainer' },
  CreditAccount: { screen: 'CreditAccountContainer' },
  DisableContract: { screen: 'DisableContractContainer' },
  OpenQuestions: { screen: 'OpenQuestionsContainer' },
  PaymentPending: { screen: 'PaymentPendingContainer' },
  ToteBuyClothes: { screen: 'ToteBuyClothesContainer', options: noSwipe },
  UsePromoCode: { screen: 'UsePromoCodeContainer' },
  ToteBuyClothesDetails: { screen: 'ToteBuyClothesDetailsContainer' },
  PaymentPendingDetail: { screen: 'PaymentPendingDetailContainer' },

  // tote-cart
  Closet: { screen: 'MyClosetContainer' },
  EditAndAddShippingAddress: { screen: 'EditAndAddShippingAddress' },
  ShippingAddress: { screen: 'ShippingAddressContainer' },
  SwapController: { screen: 'SwapController' },
  SwapOccasionController: { screen: 'SwapOccasionController' },
  SwapOnboardingController: { screen: 'SwapOnboardingController' },
  SwapSatisfiedClosetController: { screen: 'SwapSatisfiedClosetController' },
  SatisfiedClosetController: { screen: 'SwapSatisfiedClosetController' },
  SwapClosetController: { screen: 'SwapClosetController' },
  ToteLock: { screen: 'ToteLockContainer' },
  ToteLockSlot: { screen: 'ToteLockContainer', options: noSwipe },
  ToteLockSuccess: { screen: 'ToteLockSuccessContainer', options: noSwipe },
  ShoppingCar: { screen: 'ShoppingCarContainer' },
  FreePurchaseInvitaion: { screen: 'FreePurchaseInvitaionContainer', options: noSwipe },

  // totes
  CancelFreeService: { screen: 'CancelFreeServiceContainer' },
  ExpressInformation: { screen: 'ExpressInformationContainer' },
  FreeServiceActive: { screen: 'FreeServiceActiveContainer' },
  FreeServiceHelp: { screen: 'FreeServiceHelpContainer' },
  HiveBox: { screen: 'HiveBoxContainer' },
  OpenFreeService: { screen: 'OpenFreeServiceContainer' },
  OpenFreeServiceSuccessful: { screen: 'OpenFreeServiceSuccessfulContainer' },
  TotePast: { screen: 'TotePastContainer' },
  ToteUnRated: { screen: 'TotePastContainer' },
  ToteReturn: { screen: 'ToteReturnContainer', options: noSwipe },
  TrackingNumberInput: { screen: 'TrackingNumberInputContainer' },
  ToteReturnDetail: { screen: 'ToteReturnDetailContainer' },
  RefundingFreeService: { screen: 'RefundingFreeServiceContainer' },
  ToteReturnModifySchedule: { screen: 'ToteReturnModifyScheduleContainer' },
  ToteReturnScheduledDone: { screen: 'ToteReturnScheduledDoneContainer', options: noSwipe },
  ToteAdditional: { screen: 'ToteAdditionalContainer' },
  FreePurchaseProduct: { screen: 'FreePurchaseProductContainer', options: fromBottom },
  PurchasedList: { screen: 'PurchasedListContainer' },

  // plans
  JoinMember: { screen: 'JoinMemberContainer' },
  JoinMemberList: { screen: 'JoinMemberListContainer' },
  ChangeMember: { screen: 'ChangeMemberContainer', options: noSwipe },
  TransferMember: { screen: 'TransferMemberContainer' },
  UnionMember: { screen: 'UnionMemberContainer' },

  // onboarding
  CreateMember: { screen: 'CreateMemberContainer', options: noSwipe },
  EditSize: { screen: 'EditSizeContainer' },
  Scene: { screen: 'SceneContainer' },
  BasicSize: { screen: 'BasicSizeContainer' },
  Preferences: { screen: 'PreferencesContainer' },
  MeStyleShape: { screen: 'MeStyleShapeContainer' },
  CustomizeTote: { screen: 'OnboardingContainer', options: noSwipe },
  Onboarding: { screen: 'OnboardingContainer', options: noSwipe },
  CustomizedTote: { screen: 'CustomizedToteContainer' },
  OnboardingTote: { screen: 'OnboardingToteContainer', options: noSwipe },
  ConfirmName: { screen: 'ConfirmNameContainer', options: noSwipe },
  ToteFirst: { screen: 'ToteFirstContainer', options: noSwipe },
  StyleAndSize: { screen: 'StyleAndSizeContainer' },
  OnlyStyle: { screen: 'OnlyStyleContainer' },
  UserPersona: { screen: 'UserPersonaContainer', options: noSwipe },
  SigninedPersonaIntroduction: { screen: 'SigninedPersonaIntroductionContainer', options: noSwipe },
  FavoriteStyle: { screen: 'FavoriteStyleContainer' },

  // home
  UpdateCurrentCity: { screen: 'UpdateCurrentCityContainer', options: { ...fromBottom, presentation: 'containedModal' } },

  // ratings
  RateTote: { screen: 'RateToteContainer' },
  RatingProductSubmit: { screen: 'RatingProductSubmitContainer' },
  RatingProductCheck: { screen: 'RatingProductCheckContainer' },
  RateService: { screen: 'RateServiceContainer', options: noSwipe },
  RateToteSwap: { screen: 'RateToteSwapContainer', options: noSwipe },
  ToteRatingDetails: { screen: 'ToteRatingDetailsContainer' },
  RatingResults: { screen: 'RatingResultsContainer', options: noSwipe },
  SatisfiedProduct: { screen: 'SatisfiedProductContainer', options: noSwipe },

  // community
  CustomerPhotoDetails: { screen: 'CustomerPhotoDetailsContainer' },
  CustomerPhotoFinished: { screen: 'TheCustomerPhotoContainer' },
  ProductCustomerPhoto: { screen: 'TheCustomerPhotoContainer' },
  CustomerPhotosReviewed: { screen: 'CustomerPhotosReviewedContainer' },
  RelatedToteProducts: { screen: 'RelatedToteProductsContainer' },
  TaggingCustomerPhotos: { screen: 'TaggingCustomerPhotosContainer', options: noSwipe },
  MyCustomerPhotos: { screen: 'MyCustomerPhotosContainer' },
  SubmitCustomerPhoto: { screen: 'SubmitCustomerPhotoContainer', options: noSwipe },
  SearchProduct: { screen: 'SearchProductContainer' },
  Stylist: { screen: 'StylistContainer', options: noSwipe },
  MemberDressingList: { screen: 'MemberDressingListContainer' },
  CurrentCustomerHome: { screen: 'CurrentCustomerHomeContainer' },
  OtherCustomerHome: { screen: 'OtherCustomerHomeContainer' },

  // styling
  WechatAdvisor: { screen: 'WechatAdvisorCustomerServiceContainer' },
  RecommendEntrance: { screen: 'RecommendEntrance' },
  RecommendGuideChat: { screen: 'RecommendGuideChat' },
  RecommendQuestionnaire: { screen: 'RecommendQuestionnaire', options: noSwipe },
  RecommendedResult: { screen: 'RecommendedResultContainer', options: { ...fromBottom, ...noSwipe } },
  RecommendStylingServiceViewed: { screen: 'RecommendStylingServiceViewedContainer' },
  RecommendStylingServiceFavorite: { screen: 'RecommendStylingServiceFavoriteContainer' },
  Recommend: { screen: 'RecommendContainer' },

  // account
  AboutUs: { screen: 'AboutUsContainer' },
  AntiCheat: { screen: 'AntiCheatContainer', options: noSwipe },
  BindPhone: { screen: 'BindPhoneContainer', options: noSwipe },
  Feedback: { screen: 'FeedbackContainer' },
  Helper: { screen: 'HelperContainner' },
  ModifyName: { screen: 'ModifyNameContainer' },
  ModifyProfile: { screen: 'ModifyProfileContainer' },
  UserProfile: { screen: 'UserProfileContainer' },
  ServiceHold: { screen: 'ServiceHoldContainer' },
  Coupon: { screen: 'CouponContainer' },
  UseCoupon: { screen: 'UseCouponContainer' },
  RedeemInput: { screen: 'RedeemInputContainer' },
  IdentityAuthentication: { screen: 'IdentityAuthenticationContainer' },
  BenefitCenters: { screen: 'BenefitCentersContainer' },
  DeleteAccount: { screen: 'DeleteAccountContainer' },
  Privacy: { screen: 'PrivacyContainer' },
  AppAuthority: { screen: 'AppAuthorityContainer' },
  Video: { screen: 'VideoContainer' },

  // referral
  ApplyForSalesmanSuccessful: { screen: 'ApplyForSalesmanSuccessful', options: noSwipe },
  Bonus: { screen: 'BonusContainer' },
  Referral: { screen: 'ReferralContainer' },
  ReferralShare: { screen: 'ReferralShareContainer' },
  ReferralProgress: { screen: 'ReferralProgressContainer' },
  UnsuccessfulReferrals: { screen: 'UnsuccessfulReferralsContainer' },
  RecruitSalesman: { screen: 'RecruitSalesmanContainer' },
  SalesmanCenter: { screen: 'SalesmanCenterContainer' },
  SalesmanTeam: { screen: 'SalesmanTeamContainer' },
  SalesmanBalance: { screen: 'SalesmanBalanceContainer' },
  SalesmanWithdrawal: { screen: 'SalesmanWithdrawalContainer' },
  SalesmanWithdrawalHistory: { screen: 'SalesmanWithdrawalHistoryContainer' },
  SalesmanWithdrawalResult: { screen: 'SalesmanWithdrawalResult', options: noSwipe },
  SalesmanWithdrawalDetail: { screen: 'SalesmanWithdrawalDetailContainer' },
  SalesmanWithdrawalApplication: { screen: 'SalesmanWithdrawalApplication' },
  SalesmanGrossIncome: { screen: 'SalesmanGrossIncomeContainer' },
  SalesmanSubscribedCustomer: { screen: 'SalesmanSubscribedCustomer' },
  SalesmanRegistrationCustomer: { screen: 'SalesmanRegistrationCustomer' },
  SalesmanOrders: { screen: 'SalesmanOrdersContainer' },
  SalesmanInactivedCustomer: { screen: 'SalesmanInactivedCustomerContainer' },
  SalesCodeUse: { screen: 'SalesCodeUseContainer' },
  FillSalesCode: { screen: 'FillSalesCodeContainer' },
  SalesCodeCreator: { screen: 'SalesCodeCreatorContainer' },

  // mall
  MallShoppingCart: { screen: 'MallShoppingCartContainer' },
  MallShoppingCartCheckOrder: { screen: 'MallShoppingCartCheckOrderContainer', options: noSwipe },
  MallPaymentSuccess: { screen: 'MallPaymentSuccessContainer' },
  MallMyOrders: { screen: 'MallMyOrdersContainer' },
  MallMyOrdersDetail: { screen: 'MallMyOrdersDetailContainer' },
  MallCollection: { screen: 'MallCollectionContainer' },
} as const satisfies RouteTable<NativeStackNavigationOptions, MainRouteName>;
