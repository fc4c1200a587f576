import type { Maybe } from '@/stores/records';
import type { PicturedItem, Question, QuestionSet } from './records';

/** From four stars on she is satisfied, and nobody asks what was wrong. */
export const isSatisfied = (stars: number) => stars >= 4;

/** Free-purchase garments are never rated, picked or complained about. */
export const rateableOf = <Item extends PicturedItem>(items: Maybe<readonly Item[]>) =>
  (items ?? []).filter(({ product }) => product?.charge_scope !== 'free_purchase');

export const findSet = (sets: Maybe<readonly QuestionSet[]>, name: string) =>
  sets?.find(({ group_name }) => group_name === name);

/** A question that has lost its key stands in for the one that is missing: each set has its own few. */
export const findQuestion = (set: Maybe<QuestionSet>, key: string): Question | undefined =>
  set?.questions?.find((question) => question.key === key) ??
  set?.questions?.find((question) => !question.key);
