import { useEffect, useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { useSender } from '@/common/requests/useSender';
import { updateFreeService } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import { CONTRACT_TYPE } from './freeServiceTypes';

/** Her contract stands surety: nothing is paid. */
const BY_CONTRACT_ID = -2;

function askPurchaseId(purchaseId: { current: string | null }) {
  queryInBackground(SERVICE_TYPES.freeService.FREE_SERVICE_TYPE, {}, ({ free_service_types }) => {
    const offers = free_service_types?.filter(({ type }) => type === CONTRACT_TYPE);
    purchaseId.current = offers?.at(-1)?.id ?? null;
  });
}

/** Refreshes what decides how she can open the service. Her visit may also earn her a trial. */
function refreshStanding() {
  const { me, freeService } = SERVICE_TYPES;
  updateFreeService();
  queryInBackground(me.QUERY_ME_CONTRACT, {}, (answer) =>
    rootStores.currentCustomerStore.updateContract(answer.me?.enable_payment_contract),
  );
  queryInBackground(freeService.QUERY_ME_CAN_REWARD_TRIAL_FREE_SERVICE, {}, (answer) => {
    if (answer.me?.can_reward_trial_free_service) Mutate(freeService.REWARD_FREE_SERVICE_TRIAL, {});
  });
}

/** Returns the function that opens the service for a member with a contract. */
export function useOpenFreeService(navigation: AppNavigation) {
  const sender = useSender();
  const purchaseId = useRef<string | null>(null);
  useEffect(() => {
    askPurchaseId(purchaseId);
    refreshStanding();
  }, []);

  return () => {
    if (!purchaseId.current) return askPurchaseId(purchaseId);
    const input = { payment_method_id: BY_CONTRACT_ID, free_service_type_id: purchaseId.current };
    // After a failure she is still here, and taps again.
    sender.mutate(
      SERVICE_TYPES.freeService.PURCHASE_FREE_SERVICE,
      { input },
      {
        onAnswer({ PurchaseFreeService: answer }) {
          const [error] = answer?.errors ?? [];
          const isOpened = error
            ? error.error_code === 'errors_free_service_already_exists'
            : answer?.order?.successful;
          if (!isOpened) return toastFirstError(answer?.errors);
          updateFreeService();
          if (sender.isOpen) navigation.replace('OpenFreeServiceSuccessful');
        },
      },
    );
  };
}
