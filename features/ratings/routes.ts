import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { Maybe } from '@/stores/records';
import type { FeedbackResult, RatedItem, SwapQuestionnaire } from './records';

/** The overview's reload. */
type Reload = { refreshRatingToteStatus?: () => void };

/** This area's routes. */
export const ratingsRoutes = {
  /** With `isRating` it goes back afterwards; without, it is the first step of a return. */
  RateTote: route<{ toteId: Maybe<number>; isRating?: boolean } & Reload>({
    shows: ({ toteId }) => toteId,
    needsCustomer: true,
  }),
  /** `sumCount` is the number of the tote's rateable garments, when several are rated in a row. */
  RatingProductSubmit: route<{ ids: number[]; tote_id: Maybe<number>; sumCount?: number } & Reload>(
    { shows: ({ tote_id, ids }) => [tote_id, ids], needsCustomer: true },
  ),
  RatingProductCheck: route<{ toteProduct: RatedItem }>({
    shows: ({ toteProduct }) => toteProduct?.id,
    needsCustomer: true,
  }),
  RateService: route<{ toteId?: Maybe<number>; isReturnTote?: boolean } | undefined>({
    shows: ({ toteId }) => toteId,
    needsCustomer: true,
    options: noSwipe,
  }),
  RateToteSwap: route<{
    questionnaire: SwapQuestionnaire;
    tote_id: Maybe<number>;
    free_purchase_clothing_slot_count?: number | null;
  }>({ isOutcome: true, options: noSwipe }),
  ToteRatingDetails: route<{ toteId: Maybe<number>; isCurrentTote?: boolean }>({
    shows: ({ toteId }) => toteId,
    needsCustomer: true,
  }),
  RatingResults: route<{ feedback_result: Maybe<FeedbackResult> }>({
    isOutcome: true,
    options: noSwipe,
  }),
  SatisfiedProduct: route<{ toteId: Maybe<number> }>({
    shows: ({ toteId }) => toteId,
    needsCustomer: true,
    options: noSwipe,
  }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof ratingsRoutes> {}
}
