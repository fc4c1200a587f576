import { benefits } from './areas/account/benefits';
import { coupons } from './areas/account/coupons';
import { deletion } from './areas/account/deletion';
import { exchange } from './areas/account/exchange';
import { help } from './areas/account/help';
import { identity } from './areas/account/identity';
import { pause } from './areas/account/pause';
import { salesCodes } from './areas/account/salesCodes';
import { banners } from './areas/app/banners';
import { copywriting } from './areas/app/copywriting';
import { pages } from './areas/app/pages';
import { pictures } from './areas/app/pictures';
import { places } from './areas/app/places';
import { popups } from './areas/app/popups';
import { questionnaires } from './areas/app/questionnaires';
import { reports } from './areas/app/reports';
import { uploads } from './areas/app/uploads';
import { version } from './areas/app/version';
import { weather } from './areas/app/weather';
import { brands } from './areas/catalogue/brands';
import { catalogue } from './areas/catalogue/catalogue';
import { collectionRatings } from './areas/catalogue/collectionRatings';
import { collections } from './areas/catalogue/collections';
import { lookbook } from './areas/catalogue/lookbook';
import { newArrivals } from './areas/catalogue/newArrivals';
import { search } from './areas/catalogue/search';
import { searchSections } from './areas/catalogue/searchSections';
import { closet } from './areas/closets/closet';
import { closets } from './areas/closets/closets';
import { portraits } from './areas/closets/portraits';
import { community } from './areas/community/community';
import { homes } from './areas/community/homes';
import { posting } from './areas/community/posting';
import { profile } from './areas/customers/profile';
import { sessions } from './areas/customers/sessions';
import { signIn } from './areas/customers/signIn';
import { freePurchasePage } from './areas/freeSelection/freePurchasePage';
import { freeSelection } from './areas/freeSelection/freeSelection';
import { customerCards } from './areas/home/customerCards';
import { homePictures } from './areas/home/homePictures';
import { membership } from './areas/home/membership';
import { recall } from './areas/home/recall';
import { mall } from './areas/mall/mall';
import { mallCoupons } from './areas/mall/mallCoupons';
import { mallOrdering } from './areas/mall/mallOrdering';
import { mallWindow } from './areas/mall/mallWindow';
import { firstTote } from './areas/onboarding/firstTote';
import { onboardingQuestions } from './areas/onboarding/questions';
import { styleProfile } from './areas/onboarding/styleProfile';
import { contract } from './areas/payments/contract';
import { keptGarments } from './areas/payments/keptGarments';
import { paying } from './areas/payments/paying';
import { planChanges } from './areas/plans/planChanges';
import { planOffers } from './areas/plans/planOffers';
import { planPictures } from './areas/plans/planPictures';
import { planPurchases } from './areas/plans/planPurchases';
import { plans } from './areas/plans/plans';
import { product } from './areas/product/product';
import { ratings } from './areas/ratings/ratings';
import { referral } from './areas/referral/referral';
import { referralPages } from './areas/referral/referralPages';
import { salesmen } from './areas/referral/salesmen';
import { additionalTote } from './areas/returns/additionalTote';
import { returns } from './areas/returns/returns';
import { advisorPages } from './areas/styling/advisorPages';
import { advisors } from './areas/styling/advisors';
import { dailyRecommendations } from './areas/styling/dailyRecommendations';
import { stylingPictures } from './areas/styling/stylingPictures';
import { stylingService } from './areas/styling/stylingService';
import { cartPictures } from './areas/toteCart/cartPictures';
import { shippingAddress } from './areas/toteCart/shippingAddress';
import { toteCart } from './areas/toteCart/toteCart';
import { toteOrder } from './areas/toteCart/toteOrder';
import { scheduledReturns } from './areas/totes/scheduledReturns';
import { toteQuizzes } from './areas/totes/toteQuizzes';
import { totes } from './areas/totes/totes';
import { toteTips } from './areas/totes/toteTips';
import type { Area } from './core/Area';

/** To teach the service something new, write an `Area` and add it here. Order doesn't matter. */
export const areas: Area[] = [
  additionalTote,
  advisorPages,
  advisors,
  banners,
  benefits,
  brands,
  cartPictures,
  catalogue,
  closet,
  closets,
  collectionRatings,
  collections,
  community,
  contract,
  copywriting,
  coupons,
  customerCards,
  dailyRecommendations,
  deletion,
  exchange,
  firstTote,
  freePurchasePage,
  freeSelection,
  help,
  keptGarments,
  identity,
  homePictures,
  homes,
  lookbook,
  mall,
  mallCoupons,
  mallOrdering,
  mallWindow,
  membership,
  newArrivals,
  onboardingQuestions,
  pages,
  paying,
  pause,
  pictures,
  places,
  planChanges,
  planOffers,
  planPictures,
  planPurchases,
  plans,
  popups,
  portraits,
  posting,
  product,
  profile,
  questionnaires,
  recall,
  ratings,
  referral,
  referralPages,
  reports,
  returns,
  salesCodes,
  salesmen,
  scheduledReturns,
  search,
  searchSections,
  sessions,
  shippingAddress,
  signIn,
  styleProfile,
  stylingPictures,
  stylingService,
  toteCart,
  toteQuizzes,
  toteOrder,
  totes,
  toteTips,
  uploads,
  version,
  weather,
];
