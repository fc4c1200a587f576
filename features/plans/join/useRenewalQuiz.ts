import { useEffect, useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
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
    QNetwork(SERVICE_TYPES.quiz.QUERY_QUIZ, { slug: 'QUIZSubscribeSuccess' }, ({ data }) => {
      url.current = data.quiz?.url;
    });
  }, []);
  return url;
}
