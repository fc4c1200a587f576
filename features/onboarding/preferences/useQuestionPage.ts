import { SERVICE_TYPES } from '@/api';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { readQuestions } from '../kit/questionDocument';

/** The step's number in each of the two question documents. */
interface Positions {
  forSubscribers: number;
  forOthers: number;
}

/** One onboarding question with what she has saved, and the `answer` for `Awaited` until it comes. */
export function useQuestionPage<Value = string>({ forSubscribers, forOthers }: Positions) {
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_ONBOARDING_QUESTIONS, readQuestions);
  const questions = answer.found;
  const position = rootStores.currentCustomerStore.isSubscriber ? forSubscribers : forOthers;
  const page = questions?.at<Value>(position).pages?.[0];
  return { answer, question: questions && { ...questions, page } };
}
