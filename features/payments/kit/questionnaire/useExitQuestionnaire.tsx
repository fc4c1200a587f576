import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { QuestionnairePopup } from './QuestionnairePopup';
import { useQuestionnaire } from './useQuestionnaire';

const DECIDED_STATES = ['active', 'apply_refund', 'approved'];

/** Asks a new monthly member why, when she came for the free selection and leaves unsigned. */
export function useExitQuestionnaire(address: string, mayAsk: boolean) {
  const questionnaire = useQuestionnaire(address);
  const latest = useLatest({ mayAsk });

  useEffect(
    () => () => {
      const { currentCustomerStore: customer, modalStore } = rootStores;
      const { enablePaymentContract, freeService, inFirstMonthAndMonthlySubscriber } = customer;
      const data = questionnaire.current;
      if (!latest.current.mayAsk || !data || !inFirstMonthAndMonthlySubscriber) return;
      if (enablePaymentContract.length > 0) return;
      if (!freeService || DECIDED_STATES.includes(freeService.state ?? '')) return;
      // biome-ignore lint/plugin: it asks why she leaves.
      modalStore.show(<QuestionnairePopup data={data} hideChevronRight />);
    },
    [latest, questionnaire],
  );
}
