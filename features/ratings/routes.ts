import type { Maybe } from '@/stores/records';
import type { FeedbackResult, GivenTote, RatedItem, SwapQuestionnaire } from './records';

/** The overview's reload. */
type Reload = { refreshRatingToteStatus?: () => void };

/** This area's routes, each with the parameters that it takes. */
interface RatingsRoutes {
  /** With `isRating` it goes back afterwards; without, it is the first step of a return. */
  RateTote: { tote: GivenTote; isRating?: boolean } & Reload;
  /** `sumCount` is the number of the tote's rateable garments, when several are rated in a row. */
  RatingProductSubmit: { ids: number[]; tote_id: Maybe<number>; sumCount?: number } & Reload;
  RatingProductCheck: { toteProduct: RatedItem };
  RateService: { tote?: Maybe<GivenTote>; isReturnTote?: boolean } | undefined;
  RateToteSwap: {
    questionnaire: SwapQuestionnaire;
    tote_id: Maybe<number>;
    free_purchase_clothing_slot_count?: number | null;
  };
  ToteRatingDetails: { tote: { id: Maybe<number> }; isCurrentTote?: boolean };
  RatingResults: {
    feedback_result: Maybe<FeedbackResult>;
    tote?: GivenTote;
    isReturnTote?: boolean;
  };
  SatisfiedProduct: { tote: GivenTote };
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends RatingsRoutes {}
}
