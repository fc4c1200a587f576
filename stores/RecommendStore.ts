/*
 * Keeps a personal recommendation in separate parts: the products, the recommendation itself, its
 * banner and its items. The parts are held by reference and registered for saving, the arrays as
 * lists and the single objects whole. To change one, assign a new value.
 */
import type {
  QUERY_PERSONAL_RECOMMEND_BANNER,
  QUERY_PERSONAL_RECOMMEND_DETAILS,
} from '../api/groups/recommendService';
import { defineStore } from './defineStore';
import type { Answer, ListProduct, Member } from './records';

export type PersonalRecommend = Answer<typeof QUERY_PERSONAL_RECOMMEND_DETAILS, 'personal_rec'>;
export type PersonalRecommendItem = Member<PersonalRecommend, 'items'>;

type BannerAnswer = Answer<typeof QUERY_PERSONAL_RECOMMEND_BANNER, 'personal_rec'>;
/**
 * The banner answer has its time beside `summary`, as `rec_at`. This type is flat, so whoever
 * fills it must copy that time into `recommend_at`.
 */
export type PersonalRecommendBanner = Member<BannerAnswer, 'summary'> & {
  recommend_at: BannerAnswer['rec_at'];
};

/** The weekly set of products that the customer likes or dislikes one by one. */
export class RecommendStore {
  products: readonly ListProduct[] = [];
  presonalRecommend: PersonalRecommend | null = null;
  presonalRecommendBanner: PersonalRecommendBanner | null = null;
  presonalRecommendItems: readonly PersonalRecommendItem[] = [];

  constructor() {
    defineStore<RecommendStore>(this, {
      byReference: [
        'products',
        'presonalRecommend',
        'presonalRecommendBanner',
        'presonalRecommendItems',
      ],
      saved: {
        products: 'list',
        presonalRecommend: 'whole',
        presonalRecommendBanner: 'whole',
        presonalRecommendItems: 'list',
      },
    });
  }

  /**
   * `products` keeps its value here.
   */
  resetPresonalRecommend(): void {
    this.presonalRecommend = null;
    this.presonalRecommendBanner = null;
    this.presonalRecommendItems = [];
  }
}
