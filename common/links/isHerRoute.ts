import type { RouteName } from '../navigation/ScreenProps';

// biome-ignore format: one line an area
const HER_ROUTES = new Set<string>([
  'Contract', 'CreditAccount', 'DisableContract', 'PaymentPending', 'PaymentPendingDetail', 'ToteBuyClothes', 'ToteBuyClothesDetails',
  'Closet', 'SatisfiedClosetController', 'ShippingAddress', 'EditAndAddShippingAddress', 'ShoppingCar', 'ToteLock', 'ToteLockSlot',
  'TotePast', 'ToteUnRated', 'ToteAdditional', 'PurchasedList', 'ToteReturn', 'ToteReturnDetail', 'ToteReturnModifySchedule', 'TrackingNumberInput', 'FreeServiceActive', 'CancelFreeService', 'RefundingFreeService',
  'ChangeMember', 'TransferMember', 'UnionMember',
  'ToteFirst', 'ConfirmName', 'CustomizeTote', 'CustomizedTote', 'OnboardingTote',
  'RateTote', 'RateService', 'RatingProductSubmit', 'RatingProductCheck', 'ToteRatingDetails', 'SatisfiedProduct',
  'CurrentCustomerHome', 'CustomerPhotosReviewed', 'CustomerPhotoFinished', 'MyCustomerPhotos', 'SubmitCustomerPhoto',
  'Recommend', 'RecommendEntrance', 'RecommendGuideChat', 'RecommendQuestionnaire', 'RecommendedResult', 'RecommendStylingServiceViewed', 'RecommendStylingServiceFavorite',
  'BenefitCenters', 'Coupon', 'ServiceHold', 'UserProfile', 'ModifyName', 'ModifyProfile', 'DeleteAccount',
  'Bonus', 'ReferralProgress', 'UnsuccessfulReferrals', 'SalesmanCenter', 'SalesmanTeam', 'SalesmanBalance', 'SalesmanWithdrawal', 'SalesmanWithdrawalHistory', 'SalesmanGrossIncome', 'SalesmanOrders', 'SalesCodeCreator',
  'MallShoppingCart', 'MallMyOrders', 'MallMyOrdersDetail', 'MallShoppingCartCheckOrder',
] satisfies RouteName[]);

/** A visitor would find nothing on these screens, or wait for ever. */
export const isHerRoute = (name: string) => HER_ROUTES.has(name);
