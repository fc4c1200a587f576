import { SERVICE_TYPES } from '@/api';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { readQuestions } from '../kit/questionDocument';

/** The step's number in each of the two question documents. */
interface Positions {
  forSubscribers: number;
  forOthers: number;
}

/** One onboarding question with what she has saved. Undefined until it arrives. */
export function useQuestionPage<Value = string>({ forSubscribers, forOthers }: Positions) {
  const { found: questions } = useNeededAnswer(
    SERVICE_TYPES.me.QUERY_ONBOARDING_QUESTIONS,
    readQuestions,
  );
  if (!questions) return undefined;
  const position = rootStores.currentCustomerStore.isSubscriber ? forSubscribers : forOthers;
  return { ...questions, page: questions.at<Value>(position).pages?.[0] };
}
