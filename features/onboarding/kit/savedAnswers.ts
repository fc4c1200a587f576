/*
 * Works on lists of her onboarding answers, matched by `question_id`. A page first takes its own
 * answers out of the saved ones, then each choice yields a new list, and the page is complete once
 * every question on it has a value. The lists passed in are left unchanged.
 */
import type { QuestionPage, SubQuestion } from './questionDocument';

export interface SavedAnswer {
  question_id: number | null;
  name: string | null;
  /** Null says that she chose nothing. */
  value: string | null;
}

export const toAnswer = (question: SubQuestion, value: string | null): SavedAnswer => ({
  question_id: question.question_id,
  name: question.value,
  value,
});

/** What she has chosen before on this page. */
export function answersOfPage(saved: readonly SavedAnswer[], page?: QuestionPage): SavedAnswer[] {
  const ids = (page?.sub_questions ?? []).map(({ question_id }) => question_id);
  // Answers of null are left out, so a question for which she chose nothing opens as unanswered.
  return saved
    .filter(({ question_id, value }) => value !== null && ids.some((id) => id === question_id))
    .map(({ question_id, name, value }) => ({ question_id, name, value }));
}

/**
 * Undefined without an answer, null for a recorded choice of nothing; `isPageAnswered` takes both
 * as unanswered.
 */
export const answerTo = (answers: readonly SavedAnswer[], questionId: number) =>
  answers.find(({ question_id }) => question_id === questionId)?.value;

/** The one answer to a question takes the place of the earlier one. */
export function withOption(answers: readonly SavedAnswer[], question: SubQuestion, value: string) {
  // A new question gives -1 and is put at the index `length`, so after two answers it lands at 2.
  const place = answers.findIndex(({ question_id }) => question_id === question.question_id);
  const changed = [...answers];
  changed[place < 0 ? answers.length : place] = toAnswer(question, value);
  return changed;
}

/**
 * A page without questions, or no page, counts as answered, since `every` holds for an empty list.
 */
export const isPageAnswered = (answers: readonly SavedAnswer[], page?: QuestionPage) =>
  (page?.sub_questions ?? []).every(({ question_id }) => answerTo(answers, question_id) != null);
