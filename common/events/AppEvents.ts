import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import type { PromoCode } from '@/stores/customer/CouponStore';
import type { Maybe } from '@/stores/records';

/** The lists that the filter panel serves. */
export type FilteredList =
  | 'clothing'
  | 'accessories'
  | 'occasion'
  | 'brand'
  | 'collection'
  | 'closet'
  | 'perfectCloset'
  | 'swapClothing'
  | 'swapAccessories'
  | 'swapOccasion'
  | 'swapCloset'
  | 'mall'
  | 'mallCollection';

export interface PanelChoice {
  list: FilteredList;
  filters: PanelFilters;
  /** For the clothing list only. */
  isOnFitFirstSwitch?: boolean;
}

/**
 * What screens hear of, each event named after what has happened, with what it tells. What changes
 * a store's content is stated through `facts.ts`, which sends its event too.
 */
export interface AppEvents {
  // Her totes and her plan
  totesChanged: undefined;
  toteDelivered: undefined;
  garmentRated: { toteId: Maybe<number>; isRewarded: boolean };
  /** Garments that she gave full marks have joined her closet. */
  perfectClosetChanged: undefined;
  /** She has answered a page's questionnaire. */
  quizAnswered: undefined;
  planBought: { isNewMember: boolean };
  /** To another one than she had, without buying it anew. */
  planChanged: undefined;
  /** While the plans are open: another offer for them, as from a coupon. */
  planOffered: { ids?: Maybe<readonly Maybe<string>[]>; nowCoupon?: PromoCode };
  /** A sales code, a contract or a failed charge: the plans cost her something else now. */
  planTermsChanged: undefined;

  // Herself
  customerChanged: undefined;
  portraitChanged: undefined;
  cityChanged: undefined;
  becameSalesman: undefined;
  /** What brings a former member back. */
  recallGiftRedeemed: undefined;

  // What she sees of others, and they of her
  postsChanged: undefined;
  postLiked: { author: Maybe<{ id: Maybe<string | number> }> };
  /** A notification leads to one. */
  featuredPostsChanged: undefined;
  followChanged: undefined;
  collectionRated: undefined;

  // Lists
  filtersSaved: PanelChoice;

  // Orders
  pendingOrderPaid: undefined;
  pendingOrdersLoaded: undefined;
  mallOrdersChanged: undefined;
  mallOrderCreated: undefined;
  mallOrderRefused: { code: Maybe<string> };
  mallCouponsChanged: undefined;
}
