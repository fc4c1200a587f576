/*
 * Offers a questionnaire as the member leaves the signing screen. It is fetched on arrival, so
 * that it is at hand when the cleanup runs.
 */
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { QuestionnairePopup } from '../kit/questionnaire/QuestionnairePopup';
import { useQuestionnaire } from '../kit/questionnaire/useQuestionnaire';

const DECIDED_STATES = ['active', 'apply_refund', 'approved'];

/** Asks a new monthly member why, when she came for the free selection and leaves unsigned. */
export function useExitQuestionnaire(openFreeService: boolean) {
  const questionnaire = useQuestionnaire(SERVICE_TYPES.questionnaire.FETCH_FREESERVICE_B);

  // All the work is in the cleanup. The store is read there and not before, so a contract signed
  // during the visit suppresses the popup.
  useEffect(
    () => () => {
      const { currentCustomerStore: customer, modalStore } = rootStores;
      const { enablePaymentContract, freeService, inFirstMonthAndMonthlySubscriber } = customer;
      const data = questionnaire.current;
      if (!openFreeService || !data || !inFirstMonthAndMonthlySubscriber) return;
      if (enablePaymentContract.length > 0) return;
      // A free service without a state counts as undecided and still leads to the popup, but no
      // free service at all doesn't.
      if (!freeService || DECIDED_STATES.includes(freeService.state ?? '')) return;
      modalStore.show(<QuestionnairePopup data={data} hideChevronRight />);
    },
    [openFreeService, questionnaire],
  );
}
