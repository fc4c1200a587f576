/*
 * Turns a member's raw answers into the records kept on a tote item. Chosen values are looked up
 * in the question tables and stored as label texts; each call replaces the item's earlier rating
 * or complaint as a whole.
 */
import compact from 'lodash/compact';
import type { ToteItem } from '../totes/Tote';
import {
  BODY_PARTS,
  COMPLAINT_ISSUES,
  labelsOf,
  QUESTIONS,
  type QuestionKey,
} from './questionSets';

export type GarmentRating = Partial<Record<QuestionKey, unknown>> & {
  tote_product_id?: number;
  style_score?: number;
  quality_score?: number;
  expensiveness_score?: number;
  comment?: string;
};

export interface GarmentComplaint {
  tote_product_id?: number;
  quality_issues?: string[];
  quality_photo_urls?: string[];
  question_description?: string;
}

/** Keeps what she chose as the texts that she read. */
export function rateGarment(item: ToteItem, given: GarmentRating) {
  // Takes one value or a list, as wrapping and flattening treats both alike. Unanswered questions
  // and unknown values find no label and are dropped by `compact`; true becomes 'true' to match
  // the keys of `fit`.
  const read = (...keys: QuestionKey[]) =>
    compact(
      keys.flatMap((key) => [given[key]].flat().map((value) => labelsOf(key)[String(value)])),
    );
  // Prefixes the part, since '偏松' alone would not say where: waist 'loose' becomes '腰围偏松'.
  const parts = BODY_PARTS.flatMap((part) => read(part).map((label) => QUESTIONS[part][0] + label));
  // A missing style or quality score counts as 0, hence as not liked; liking begins at 4.
  const { style_score = 0, quality_score = 0, expensiveness_score, comment } = given;
  item.rating = {
    id: String(item.id),
    worn_times_display: read('worn_times')[0],
    size_rating: [...read('fit'), ...parts, ...read('loose_reason')],
    style_score,
    is_like_style: style_score >= 4,
    style_rating: read('style_issues', 'liked_style'),
    quality_score,
    is_like_quality: quality_score >= 4,
    quality_rating: read('quality_issues', 'liked_quality'),
    expensiveness_score,
    comment,
  };
}

export function complainOf(
  item: ToteItem,
  { quality_issues = [], quality_photo_urls = [], question_description }: GarmentComplaint,
) {
  const quality_issues_human_names = compact(
    quality_issues.map((issue) => COMPLAINT_ISSUES[issue]),
  );
  item.service_feedback = { quality_issues_human_names, quality_photo_urls, question_description };
}
