import { benefits } from './areas/account/benefits';
import { deletion } from './areas/account/deletion';
import { exchange } from './areas/account/exchange';
import { help } from './areas/account/help';
import { identity } from './areas/account/identity';
import { pause } from './areas/account/pause';
import { salesCodes } from './areas/account/salesCodes';
import { advisors } from './areas/advisors';
import { banners } from './areas/banners';
import { brands } from './areas/brands';
import { catalogue } from './areas/catalogue';
import { closet } from './areas/closet';
import { closets } from './areas/closets/closets';
import { portraits } from './areas/closets/portraits';
import { collectionRatings } from './areas/collectionRatings';
import { collections } from './areas/collections';
import { community } from './areas/community/community';
import { homes } from './areas/community/homes';
import { posting } from './areas/community/posting';
import { copywriting } from './areas/copywriting';
import { coupons } from './areas/coupons';
import { freePurchasePage } from './areas/freeSelection/freePurchasePage';
import { freeSelection } from './areas/freeSelection/freeSelection';
import { customerCards } from './areas/home/customerCards';
import { homePictures } from './areas/home/homePictures';
import { membership } from './areas/home/membership';
import { recall } from './areas/home/recall';
import { lookbook } from './areas/lookbook';
import { mall } from './areas/mall/mall';
import { mallCoupons } from './areas/mall/mallCoupons';
import { mallOrdering } from './areas/mall/mallOrdering';
import { mallWindow } from './areas/mall/mallWindow';
import { newArrivals } from './areas/newArrivals';
import { firstTote } from './areas/onboarding/firstTote';
import { onboardingQuestions } from './areas/onboarding/questions';
import { styleProfile } from './areas/onboarding/styleProfile';
import { pages } from './areas/pages';
import { contract } from './areas/payments/contract';
import { keptGarments } from './areas/payments/keptGarments';
import { paying } from './areas/payments/paying';
import { pictures } from './areas/pictures';
import { places } from './areas/places';
import { plans } from './areas/plans';
import { planChanges } from './areas/plans/planChanges';
import { planOffers } from './areas/plans/planOffers';
import { planPictures } from './areas/plans/planPictures';
import { planPurchases } from './areas/plans/planPurchases';
import { popups } from './areas/popups';
import { product } from './areas/product/product';
import { profile } from './areas/profile';
import { questionnaires } from './areas/questionnaires';
import { ratings } from './areas/ratings/ratings';
import { referral } from './areas/referral/referral';
import { referralPages } from './areas/referral/referralPages';
import { salesmen } from './areas/referral/salesmen';
import { reports } from './areas/reports';
import { additionalTote } from './areas/returns/additionalTote';
import { returns } from './areas/returns/returns';
import { search } from './areas/search';
import { searchSections } from './areas/searchSections';
import { sessions } from './areas/sessions';
import { signIn } from './areas/signIn';
import { advisorPages } from './areas/styling/advisorPages';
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
import { uploads } from './areas/uploads';
import { version } from './areas/version';
import { weather } from './areas/weather';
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
