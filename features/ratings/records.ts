import type { QUERY_PLACE_ORDER } from '@/api/groups/orders';
import type {
  QUERY_RATING_QUESTIONS,
  QUERY_RATINGS_FEEDBACK_RESULT,
  QUERY_RATINGS_FOR_TOTE,
} from '@/api/groups/rating';
import type { Answer, Maybe, Member } from '@/stores/records';

export type RatedTote = Answer<typeof QUERY_RATINGS_FOR_TOTE, 'tote'>;
export type RatedItem = Member<RatedTote, 'tote_products'>;

/** A garment with what she is asked about it. */
export type AskedItem = Member<Answer<typeof QUERY_RATING_QUESTIONS, 'tote'>, 'tote_products'>;
export type QuestionSet = Member<AskedItem, 'rating_question_sets'>;
export type Question = Member<QuestionSet, 'questions'>;

export type FeedbackResult = Answer<typeof QUERY_RATINGS_FEEDBACK_RESULT, 'feedback_result'>;
export type SwapQuestionnaire = Member<
  Member<Answer<typeof QUERY_PLACE_ORDER, 'order'>, 'tote'>,
  'tote_swap_questionnaire'
>;

export interface PicturedItem {
  id?: Maybe<number>;
  product?: Maybe<{
    title?: Maybe<string>;
    charge_scope?: Maybe<string>;
    catalogue_photos?: Maybe<readonly { medium_url?: Maybe<string> }[]>;
  }>;
  product_size?: Maybe<{ id?: unknown; size_abbreviation?: Maybe<string> }>;
  service_feedback?: unknown;
}
