import { defineStore } from '../defineStore';

const SEEN = [
  'toteCartVisited',
  'toteCartGuideShowed',
  'closetGuideShowed',
  'firstOrderGuideShowed',
  'oldToteCartGuideShowed',
  'productGuideShowed',
  'isHiveBoxGuideShowed',
  'buyClothesGuideShowed',
  'rateToteGuideShowed',
  'taggingCustomerPhotosGuideShowed',
  'toteCartFreeService',
  'photosTaggingBubble',
  'productSeasonGuide',
  'productDetailPointTipGuide',
  'productDetailTipGuide',
  'recommendedResultGuide',
  'personalRecommendGuide',
  'detialsProductCodeShareGuide',
  'fitFirstBubbleGuide',
  'isFirstShowNonMemberHome',
  'isShowedPlaceOrderExpressBanner',
] as const;

/** Which one-time guides have been seen on this device. Screens set the flags themselves. */
export class GuideStore {
  toteCartVisited = false;
  toteCartGuideShowed = false;
  closetGuideShowed = false;
  firstOrderGuideShowed = false;
  oldToteCartGuideShowed = false;
  productGuideShowed = false;
  isHiveBoxGuideShowed: boolean | null = null;
  buyClothesGuideShowed = false;
  rateToteGuideShowed = false;
  taggingCustomerPhotosGuideShowed = false;
  toteCartFreeService = false;
  photosTaggingBubble = false;
  /** Cleared again whenever the server prompts another season. */
  productSeasonGuide = false;
  productDetailPointTipGuide = false;
  productDetailTipGuide = false;
  recommendedResultGuide = false;
  /** How often the product detail has hinted at the wish closet. */
  closetGuideCountInProductDetail = 0;
  personalRecommendGuide = false;
  detialsProductCodeShareGuide = false;
  fitFirstBubbleGuide = false;
  /** A fit-first bubble has played in this run, so later ones stay hidden. */
  fitFirstBubblePlaying = false;
  isFirstShowNonMemberHome = true;
  isShowedPlaceOrderExpressBanner = false;

  constructor() {
    defineStore<GuideStore>(this, {
      keeps: [...SEEN, 'fitFirstBubblePlaying'],
      saved: {
        key: 'guide',
        fields: {
          ...Object.fromEntries(SEEN.map((guide) => [guide, 'plain'])),
          closetGuideCountInProductDetail: 'plain',
        },
      },
    });
  }
}
