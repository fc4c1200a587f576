import xor from 'lodash/xor';
import { useState } from 'react';
import type { QuestionPage, Questions } from '../../kit/questionDocument';
import { answersOfPage } from '../../kit/savedAnswers';

/** The options that she has ticked on a page with one question, at first her saved ones. */
export function useChosenValues({ savedAnswers }: Questions, page?: QuestionPage) {
  const [values, setValues] = useState(() =>
    answersOfPage(savedAnswers, page).flatMap(({ value }) => value ?? []),
  );
  const toggle = (value: string) => setValues((chosen) => xor(chosen, [value]));
  return { question: page?.sub_questions?.[0], values, toggle };
}
