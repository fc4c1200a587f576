import { useMemo } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import { readQuestions } from '../kit/questionDocument';

/** The step's number in each of the two question documents. */
interface Positions {
  forSubscribers: number;
  forOthers: number;
}

/** One onboarding question with what she has saved. Null until it arrives, and after a failure. */
export function useQuestionPage<Value = string>({ forSubscribers, forOthers }: Positions) {
  const answer = useAnswer(SERVICE_TYPES.me.QUERY_ONBOARDING_QUESTIONS, {});
  return useMemo(() => {
    const questions = answer && readQuestions(answer);
    if (!questions) return null;
    const position = rootStores.currentCustomerStore.isSubscriber ? forSubscribers : forOthers;
    return { ...questions, page: questions.at<Value>(position).pages?.[0] };
  }, [answer, forSubscribers, forOthers]);
}
