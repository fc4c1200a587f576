import type { ResultOf } from 'gql.tada';
import type { QUERY_ONBOARDING_QUESTIONS } from '@/api/groups/me';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { SavedAnswer } from './savedAnswers';

export interface Option<Value = string> {
  value: Value;
  /** Its label. */
  tips?: string;
  /** A line that explains it. */
  display?: string;
  image_url?: string;
}

/** Each step reads the members that it needs. */
export interface SubQuestion<Value = string> {
  question_id: number;
  /** Its name, which is saved with the answer. */
  value: string;
  tips?: string;
  display?: string;
  buttons?: Option<Value>[];
  checkboxs?: Option[];
  images?: { value: string; selected?: string; image_url?: { selected?: string } }[];
  inputs?: { placeholder?: string; tips?: string }[];
}

export interface QuestionPage<Value = string> {
  title?: string;
  page_title?: string;
  sub_questions?: SubQuestion<Value>[];
}

/** `Value` is what its buttons stand for: texts, sizes, or lists of categories. */
interface Question<Value = string> {
  /** The step's number, under the name that the service gives it. */
  false?: number | string;
  pages?: QuestionPage<Value>[];
}

export interface Questions {
  stepCount: number;
  /** The record of a step. They count from 1. */
  at<Value = string>(position: number): Question<Value>;
  savedAnswers: SavedAnswer[];
  /** The clothing categories that she never wears. */
  savedCategories: string[];
}

function parse(text: Maybe<string>) {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return null;
  }
}

/** Null for an answer without a document that has steps, or without what she has saved. */
export function readQuestions(data: ResultOf<typeof QUERY_ONBOARDING_QUESTIONS>): Questions | null {
  const document = parse(data.subscriber_onboarding_questions);
  const lacksHer = !data.me && !!rootStores.currentCustomerStore.id;
  if (!document?.question_keys?.length || lacksHer) return null;
  const filters = data.me?.customer_product_and_category_filter?.customer_category_filters;
  return {
    stepCount: document.question_keys.length,
    at: (position) => document[`question${position}`] ?? {},
    savedAnswers: data.me?.customer_onboarding_attributes ?? [],
    savedCategories: (filters?.clothing_category_values ?? []).map(String),
  };
}
