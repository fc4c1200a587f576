import type { QUERY_ME_RECOMMEND_SERVICE } from '../api/groups/recommendService';
import type { MUTATION_ADD_TO_TOTE_CART } from '../api/groups/toteCart';
import { defineStore } from './defineStore';
import type { Answer, Member, SavedTime } from './records';
import { savedRecord } from './savedKinds';

export type RecommendService = Member<
  Answer<typeof QUERY_ME_RECOMMEND_SERVICE, 'me'>,
  'recommend_service'
>;
export type StylingService = Member<RecommendService, 'recommend_styling_service'>;
export type FavoriteUnit = Member<
  Member<StylingService, 'recommend_styling_favorite'>,
  'visual_keep_units'
>;
export type StylingServiceBanner = Member<
  Answer<typeof MUTATION_ADD_TO_TOTE_CART, 'AddToToteCart'>,
  'recommend_styling_service'
>;

/** When and how often the product detail has reminded her of the looks of one styling service. */
export interface RecommendServiceRemind {
  id: StylingServiceBanner['id'];
  lastShowTime: SavedTime | null;
  totalShowTimes: number;
}

function newRemind(): RecommendServiceRemind {
  return { id: null, lastShowTime: null, totalShowTimes: 0 };
}

/** The service in which a stylist picks looks for the customer ("搭配师选衣"). */
export class RecommendServiceStore {
  /** "invite", "opened" or "completed"; empty while nothing is loaded. */
  state = '';
  invite_info: RecommendService['invite_info'] = null;
  opened_info: RecommendService['opened_info'] = null;
  recommend_service_type: RecommendService['recommend_service_type'] = null;
  /** The finished looks. */
  recommendStylingService: StylingService | null = null;
  favoriteUnits: readonly FavoriteUnit[] = [];
  /** The pages of the questionnaire. */
  mvp_question_pages: readonly Member<RecommendService, 'mvp_question_pages'>[] = [];
  /** Comes with an add to the tote cart, and only feeds the reminder. */
  recommend_styling_service: StylingServiceBanner | null = null;
  recommendServiceRemind = newRemind();

  constructor() {
    defineStore<RecommendServiceStore>(this, {
      byReference: ['recommendStylingService', 'favoriteUnits', 'mvp_question_pages'],
      saved: {
        recommendServiceRemind: savedRecord(newRemind, ['id', 'lastShowTime', 'totalShowTimes']),
      },
    });
  }

  reset(): void {
    this.state = '';
    this.invite_info = null;
    this.opened_info = null;
    this.recommend_service_type = null;
    this.recommendStylingService = null;
    this.favoriteUnits = [];
    this.mvp_question_pages = [];
    this.recommend_styling_service = null;
    this.recommendServiceRemind = newRemind();
  }
}
