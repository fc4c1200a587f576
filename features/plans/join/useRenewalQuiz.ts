import { useEffect, useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { askInPassing } from '@/common/requests/inPassing';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

const ASKED_PLANS = ['18', '33'];

/** The address of the questionnaire that follows her first renewal of some plans, if it is due. */
export function useRenewalQuiz() {
  const url = useRef<Maybe<string>>(null);
  useEffect(() => {
    const { subscription, isValidSubscriber, subscription_fees_count } =
      rootStores.currentCustomerStore;
    const isAsked = ASKED_PLANS.includes(String(subscription?.subscription_type?.id));
    if (!isValidSubscriber || !isAsked || subscription_fees_count !== 1) return;
    askInPassing(SERVICE_TYPES.quiz.QUERY_QUIZ, { slug: 'QUIZSubscribeSuccess' }, ({ quiz }) => {
      url.current = quiz?.url;
    });
  }, []);
  return url;
}
