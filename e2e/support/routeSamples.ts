/*
 * Pairs route names with the parameters and the seed that a route walk opens them with. The
 * constants at the top are building blocks that several samples share. `sampleParams` turns a
 * route's parameters into a private copy with real addresses, and `sampleSeed` lays a route's seed
 * over the plain member. `routeStops.ts` groups its stops by the result of `sampleSeed` and builds
 * the way to a route from `sampleParams`, so a change to a seed here can also move a route to
 * another group.
 */
import type { RouteName, RouteParams } from '@/common/navigation/ScreenProps';
import { ownAddress } from '@/service/core/ownAddress';
import type { SeedFlags } from '@/service/types';
import { giftParams, linked, listed, sizeChartParams } from './productSamples';

/** Stands for the service's origin, whose port is known only once it runs. */
const ORIGIN = '{origin}';

/**
 * The smallest product these samples use: an id, a category name and no photos. `pricedProduct`
 * extends it, and `RatingProductCheck` takes it as it is.
 */
const product = { id: '1', category: { name: 'dresses' }, catalogue_photos: [] };
/**
 * Sets `customer` itself and so replaces the default member. The additional `entry` keeps its four
 * routes in a group apart from those seeded with `registered` alone, such as `Onboarding`.
 */
const newMember: SeedFlags = { customer: 'registered', entry: 'normal_question' };

/**
 * One seed for all the payment samples that need one. It sets more flags than a single screen may
 * need, so that these routes fall into one group and share a start; a flag changed for one of them
 * changes for all.
 */
const paying = {
  contract: 'inApp',
  garmentCodes: true,
  inDebt: true,
  paidOrder: true,
  unpaidOrder: 'several',
};
const pricedProduct = { ...product, title: '连衣裙', full_price: 899 };
/**
 * Costs 399 instead of the full 899, the same amount that `openOrder` asks for its line item. The
 * id 30071 comes back in the rating samples, so keep them in step.
 */
const keptItem = { id: 30071, product: pricedProduct, transition_info: { modified_price: 399 } };
/**
 * Only the parameters of `PaymentPendingDetail` use this order; its seed is `paying`.
 */
const openOrder = { id: '5001', line_items: [{ amount: 399, product: pricedProduct }] };
/**
 * `UsePromoCode` passes this both as the current code and as the one valid code. Its invalid code
 * is a copy with `code` replaced and `diff_amount` and `product_scope` added, so a field added
 * here shows up in both lists.
 */
const promoCode = {
  code: 'KEEP20',
  type: 'DiscountPromoCode',
  title: '满减券',
  discount_amount: 20,
};
const withPosts = { ownPosts: 3, unreadReply: true };
/**
 * Names the same item twice, once alone and once as a list of one. The two samples that spread it
 * add their own fields after it.
 */
const postSubject = { toteProduct: keptItem, toteProducts: [keptItem] };
/**
 * Kept apart from `invited`, because both set the same flag to different values: no single seed
 * could serve both, so the styling routes form two groups.
 */
const styled = { stylingService: 'completed' };
const invited = { stylingService: 'invite' };
const filledCart = { cart: 'full', cartFreeSelection: 'on' };
/**
 * Joins what `Totes`, `PurchasedList` and `ToteReturn` need, so that the three share one group.
 */
const twoTotes = { newerTote: 'delivered', freeItems: 'both', purchases: 5 };
/**
 * A whole sample, not just a part of one: three routes use it as it stands, which keeps the booked
 * return in the seed together with the parameters that refer to it. Sharing the object does no
 * harm, since `sampleParams` hands out copies.
 */
const bookedReturn = {
  params: { toteId: 3007, scheduledReturnType: 'tote_scheduled_return' },
  seed: { tote: 'returnBooked' },
} as const;

/**
 * Without `seed` the route opens for the plain member; without `params`, `sampleParams` returns
 * undefined. Keep seeds flat: `routeStops.ts` passes their top-level keys to `JSON.stringify` as a
 * filter, which would also drop nested keys of other names.
 */
type Sample = { params?: object; seed?: SeedFlags };
/**
 * Drops each route whose parameters may be undefined from the first half, so the compiler demands
 * a sample with `params` for the rest, while the second half leaves the others optional. `params`
 * is only an `object` here: a missing sample is a type error, but a wrong field inside one is not.
 */
type Samples = {
  [Name in RouteName as undefined extends RouteParams[Name] ? never : Name]: Sample & {
    params: object;
  };
} & Partial<Record<RouteName, Sample>>;

/**
 * What the route walks open a route with. One that can do without parameters needs no sample: it
 * opens for the plain member. Each distinct seed costs a start of the app, so share them.
 */
const routeSamples: Samples = {
  // common
  WebPage: { params: { uri: `${ORIGIN}/test_page` } },

  // catalogue
  Brand: { params: { brandId: '1' } },
  Collection: { params: { collection: { id: '1' } } },
  ProductsOccasion: { params: { occasion: { id: '942', name: '精英职场' } } },
  SelectionProducts: { params: { item: { id: 901, name: '同城的她', slug: 'same_city' } } },
  LookBooks: { params: { id: '1', look_entrance: 'Home' } },
  ProductLooks: { params: { id: '111', look_entrance: 'Products' } },
  SearchProductResult: { params: { keyword: '连衣裙' } },
  SpecialActivity: { params: { collection: { id: '33' } } },
  MothActivity: { params: { collection: { id: '31' } } },

  // product
  Details: { params: { item: linked('101'), column: 'Link', hasFeedAnimation: true } },
  MallProductDetails: { params: { item: linked('106'), column: 'Link' } },
  ProductOutstock: { params: { item: listed('118') } },
  GiftProductDetail: { params: giftParams('601') },
  SizeChart: { params: sizeChartParams('121') },

  // payments
  Contract: { seed: paying },
  CreditAccount: { seed: paying },
  DisableContract: { params: {}, seed: paying },
  PaymentPending: { seed: paying },
  PaymentPendingDetail: { params: { order: openOrder }, seed: paying },
  ToteBuyClothes: { params: { toteProduct: keptItem }, seed: paying },
  ToteBuyClothesDetails: { params: { order: { id: '5100' } }, seed: paying },
  UsePromoCode: {
    params: {
      nowPromoCode: promoCode,
      validPromoCodes: [promoCode],
      invalidPromoCodes: [{ ...promoCode, code: 'MORE', diff_amount: 50, product_scope: 'All' }],
    },
  },

  // tote-cart
  ShoppingCar: { seed: filledCart },
  ToteLock: { seed: filledCart },
  ToteLockSlot: { seed: { pendingToteOrder: 300 } },
  ToteLockSuccess: { params: { free_purchase_clothing_slot_count: 2 } },
  FreePurchaseInvitaion: {
    params: {
      tote_id: 3007,
      free_purchase_type: {
        abort_part_one: '2件全新基础款随衣箱寄出',
        abort_part_one_image_url: `${ORIGIN}/pictures/scenes/670/938?products=108`,
        abort_part_two: '喜欢就买下，不喜欢就寄回',
        abort_part_two_image_url: `${ORIGIN}/pictures/scenes/670/1005?products=112`,
        clothing_slot_count: 2,
        play_description_text: '请保留吊牌\n寄回不收运费',
      },
    },
  },
  ShippingAddress: { params: { isSelectAddress: true } },
  EditAndAddShippingAddress: { params: { edit: false } },
  SwapController: { seed: { portrait: 'none', planOccasion: 'jyzc' } },
  SwapOccasionController: { seed: { portrait: 'none', planOccasion: 'jyzc' } },
  SwapClosetController: { params: { type: 'clothing' } },
  SatisfiedClosetController: { params: { type: 'all' } },
  SwapSatisfiedClosetController: { params: { type: 'accessory' } },

  // totes
  Totes: { seed: twoTotes },
  ExpressInformation: { params: { tracking_code: 'SF1348260003007', toteId: 3007 } },
  PurchasedList: { seed: twoTotes },
  ToteReturn: { params: { toteId: 3007 }, seed: twoTotes },
  ToteReturnDetail: bookedReturn,
  ToteReturnModifySchedule: bookedReturn,
  TrackingNumberInput: bookedReturn,
  ToteReturnScheduledDone: { params: { toteId: 3007, return_warn: '请带上配件' } },
  FreePurchaseProduct: {
    params: { toteId: 3007, toteProduct: { ...keptItem, product: { id: '110' } } },
  },

  // plans
  JoinMember: { params: { ids: ['33'] } },
  UnionMember: { seed: { partnerMemberships: 2, planUpgrade: 3 } },
  TransferMember: { seed: { partnerMemberships: 2, planUpgrade: 3 } },

  // onboarding
  EditSize: { params: { type: 'waist_size' } },
  MeStyleShape: { params: { isModifyShape: true } },
  OnlyStyle: { params: { confirm: true } },
  CreateMember: { params: { type: 'customView' }, seed: newMember },
  ToteFirst: { seed: newMember },
  ConfirmName: { seed: newMember },
  CustomizeTote: { seed: newMember },
  Onboarding: { seed: { customer: 'registered' } },
  CustomizedTote: { seed: { customer: 'registered' } },
  OnboardingTote: { seed: { customer: 'registered' } },

  // ratings
  RateTote: { params: { toteId: 3007 } },
  SatisfiedProduct: { params: { toteId: 3007 } },
  RatingProductSubmit: { params: { tote_id: 3007, ids: [30072, 30071], sumCount: 3 } },
  RatingProductCheck: {
    params: { toteProduct: { id: 30071, product } },
    seed: { toteToRate: 'halfRated' },
  },
  ToteRatingDetails: { params: { toteId: 3007 }, seed: { toteToRate: 'halfRated' } },
  RateService: { params: { toteId: 3007 } },
  RatingResults: { params: { feedback_result: { main_text: '我们会尽快核查' } } },
  RateToteSwap: { params: { tote_id: 3007, questionnaire: { theme_question: '选衣顺利吗？' } } },

  // community
  CustomerPhotoDetails: { params: { id: 7005 } },
  CustomerPhotoFinished: { params: { id: 7501, sharePoster: true }, seed: withPosts },
  ProductCustomerPhoto: { params: { id: 7005, index: 2 } },
  CustomerPhotosReviewed: { seed: withPosts },
  RelatedToteProducts: {
    params: { toteProducts: [keptItem], relatedToteProducts: [], maxLength: 5 },
  },
  TaggingCustomerPhotos: {
    params: {
      photos: [{ uri: `${ORIGIN}/pictures/customers/1/101.webp`, width: 600, height: 900 }],
      ...postSubject,
    },
  },
  SubmitCustomerPhoto: { params: { ...postSubject, toteId: 3007, isLatest: true } },
  CurrentCustomerHome: { seed: withPosts },
  OtherCustomerHome: { params: { customerId: '2015' } },

  // styling
  WechatAdvisor: { params: { channel: 'faq_page' }, seed: styled },
  RecommendEntrance: { seed: styled },
  RecommendGuideChat: { seed: invited },
  RecommendQuestionnaire: { seed: invited },
  RecommendedResult: { params: { initConfig: { id: '111', type: 2 } }, seed: styled },
  RecommendStylingServiceViewed: { seed: styled },
  RecommendStylingServiceFavorite: { seed: styled },
  Recommend: { seed: styled },

  // account
  Coupon: { seed: { fullWallet: true } },
  UseCoupon: { params: { isCoupon: true, isClothing: true }, seed: { fullWallet: true } },
  ModifyProfile: { params: { type: 'BIRTHDAY' } },
  Video: { params: { url: `${ORIGIN}/hps/guide.mp4` } },

  // referral
  RecruitSalesman: {
    params: { uri: `${ORIGIN}/promo/programme/recruitment` },
    seed: { salesman: 'none' },
  },
  SalesmanBalance: { params: { uri: `${ORIGIN}/promo/programme/withdrawal_rules` } },
  SalesmanOrders: { params: { uri: `${ORIGIN}/promo/programme/settlement_rules` } },
  SalesmanWithdrawalDetail: {
    params: {
      item: {
        amount: 6250,
        state: 'failed',
        failed_reason: '账号不存在',
        created_at: '2024-03-05T14:36:07+08:00',
      },
    },
  },
  SalesCodeUse: { params: { sales_code: 'MV5200' }, seed: { customer: 'registered' } },
  FillSalesCode: { seed: { customer: 'registered' } },
  SalesCodeCreator: { seed: { ownSalesCode: false } },

  // mall
  Mall: { seed: { mallActivity: true } },
  MallCollection: { params: { column: 'MallSalesCollection', id: '49' } },
  MallShoppingCart: { seed: { mallCart: 'full', mallCodes: true } },
  MallShoppingCartCheckOrder: { params: { id: '8001' }, seed: { mallOrders: 3 } },
  MallPaymentSuccess: { params: { id: '8002' }, seed: { mallOrders: 3 } },
  MallMyOrders: { seed: { mallOrders: 10 } },
  MallMyOrdersDetail: { params: { id: '8005' }, seed: { mallOrders: 10 } },
};

/** A fresh copy of the route's sample parameters, with its addresses on this origin. */
export function sampleParams(route: string, origin: string): object | undefined {
  // Undefined if the route has no sample or its sample has only a seed. Otherwise the trip through
  // JSON makes the copy and lets both replacements reach addresses at any depth:
  // `{origin}/test_page` becomes the given origin followed by `/test_page`. Samples must therefore
  // hold plain JSON data, as functions and undefined fields would be lost.
  const params = routeSamples[route as RouteName]?.params;
  return (
    params &&
    JSON.parse(JSON.stringify(params).replaceAll(ORIGIN, origin).replaceAll(ownAddress(''), origin))
  );
}

/**
 * The seed to start the app with for this route, also for a route that has no sample.
 */
export function sampleSeed(route: string): SeedFlags {
  // The sample comes last, so its own `customer` wins. `Coupon` gives `{ customer: 'member',
  // fullWallet: true }`, `Onboarding` gives `{ customer: 'registered' }`, and a route without a
  // seed gives the member alone.
  return { customer: 'member', ...routeSamples[route as RouteName]?.seed };
}
