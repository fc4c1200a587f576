import type { QUERY_ME_RECOMMEND_SERVICE } from '@/api/groups/recommendService';
import type { MUTATION_ADD_TO_TOTE_CART } from '@/api/groups/toteCart';
import { phoneTime, toMoment } from '@/platform/clocks';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Member, SavedTime } from '../records';
import { savedRecord } from '../savedKinds';
import { storeAnswer } from '../storeAnswer';

export type RecommendService = Member<
  Answer<typeof QUERY_ME_RECOMMEND_SERVICE, 'me'>,
  'recommend_service'
>;
export type StylingService = Member<RecommendService, 'recommend_styling_service'>;
type Favorites = Member<StylingService, 'recommend_styling_favorite'>;
export type FavoriteUnit = Member<Favorites, 'visual_keep_units'>;
type StylingServiceBanner = Member<
  Answer<typeof MUTATION_ADD_TO_TOTE_CART, 'AddToToteCart'>,
  'recommend_styling_service'
>;

/** When and how often the product detail has reminded her of the looks of one styling service. */
interface RecommendServiceRemind {
  id: StylingServiceBanner['id'];
  lastShowTime: SavedTime | null;
  totalShowTimes: number;
}

const MAX_REMINDERS = 3;
const REMINDER_PAUSE_MS = 24 * 60 * 60 * 1000;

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
      changeInside: ['recommendServiceRemind'],
      saved: {
        key: 'recommendServiceStore',
        fields: {
          recommendServiceRemind: savedRecord(newRemind, ['id', 'lastShowTime', 'totalShowTimes']),
        },
      },
    });
  }

  update(service: RecommendService): void {
    const run = service.recommend_styling_service;
    storeAnswer<RecommendServiceStore>(this, service, {
      state: service.state ?? '',
      invite_info: service.invite_info,
      opened_info: service.opened_info,
      recommend_service_type: service.recommend_service_type,
      mvp_question_pages: service.mvp_question_pages ?? [],
      recommendStylingService: run,
      favoriteUnits: run?.recommend_styling_favorite?.visual_keep_units ?? [],
    });
  }

  /** An answer without them says nothing. */
  updateRecommendStylingFavorite(favorites: Maybe<Pick<Favorites, 'visual_keep_units'>>): void {
    const favoriteUnits = favorites?.visual_keep_units;
    if (favoriteUnits) storeAnswer<RecommendServiceStore>(this, favorites, { favoriteUnits });
  }

  markRecommendStylingServiceViewed(): void {
    if (!this.recommendStylingService) return;
    this.recommendStylingService = { ...this.recommendStylingService, first_viewed: false };
  }

  /** The reminders are counted anew for each styling service. */
  updateRecommendServiceBanner(service: Maybe<StylingServiceBanner>): void {
    if (service && service.id !== this.recommendServiceRemind.id) {
      this.recommendServiceRemind = { ...newRemind(), id: service.id };
    }
    this.recommend_styling_service = service ?? null;
  }

  /** Not a getter, since the answer changes with the clock. */
  isReminderDue(): boolean {
    const { id, lastShowTime, totalShowTimes } = this.recommendServiceRemind;
    if (!id || !this.recommend_styling_service || totalShowTimes >= MAX_REMINDERS) return false;
    return Date.now() - toMoment(lastShowTime ?? 0) >= REMINDER_PAUSE_MS;
  }

  updateRecommendServiceRemind(): void {
    this.recommendServiceRemind.lastShowTime = phoneTime();
    this.recommendServiceRemind.totalShowTimes += 1;
  }
}
