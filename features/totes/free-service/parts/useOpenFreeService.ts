/*
 * Loads what decides whether the service can be opened, and hands back a function that buys it
 * against the contract. The free service and the contract are refreshed on mount and again on each
 * return, while the trial is asked for from the mount effect alone. The purchase takes its type id
 * from the loaded types, so it can't be sent before they arrive.
 */
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { askInPassing, sendInPassing } from '@/common/requests/inPassing';
import { useLoad } from '@/common/requests/useLoad';
import { useSender } from '@/common/requests/useSender';
import { useAnswer } from '@/common/useAnswer';
import { useReturn } from '@/common/useReturn';
import { freeServiceChanged, updateFreeService } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import { CONTRACT_TYPE, isFreeServiceOpen } from './freeServiceTypes';

/** Her contract stands surety: nothing is paid. */
const BY_CONTRACT_ID = -2;

/** Her visit may earn her a trial. */
function earnTrial() {
  const { QUERY_ME_CAN_REWARD_TRIAL_FREE_SERVICE, REWARD_FREE_SERVICE_TRIAL } =
    SERVICE_TYPES.freeService;
  // Two steps: the reward is sent only if the first answer says that she can have it.
  askInPassing(QUERY_ME_CAN_REWARD_TRIAL_FREE_SERVICE, {}, ({ me }) => {
    if (me?.can_reward_trial_free_service) sendInPassing(REWARD_FREE_SERVICE_TRIAL, {});
  });
}

/** Returns the function that opens the service for a member with a contract. */
export function useOpenFreeService(navigation: AppNavigation) {
  const { appStore, currentCustomerStore } = rootStores;
  const sender = useSender();
  const types = useAnswer(SERVICE_TYPES.freeService.FREE_SERVICE_TYPE, {})?.free_service_types;
  // If several types are of the contract kind, the last one wins. The result is undefined while
  // the types are missing or when none matches.
  const offer = types?.filter(({ type }) => type === CONTRACT_TYPE).at(-1);

  // What decides how she can open it.
  const load = useLoad(() => [
    updateFreeService(),
    ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {}).then(
      ({ me }) => me && currentCustomerStore.updateContract(me),
    ),
  ]);
  useEffect(() => {
    load();
    earnTrial();
  }, [load]);
  useReturn(() => void load());

  return () => {
    // Without an offer there is no id to send, so the tap ends in a toast.
    if (!offer) return appStore.showToastWithOpacity(NETWORK_MESSAGE);
    const input = { payment_method_id: BY_CONTRACT_ID, free_service_type_id: offer.id };
    sender.mutate(
      SERVICE_TYPES.freeService.PURCHASE_FREE_SERVICE,
      { input },
      {
        isDone: isFreeServiceOpen,
        onDone() {
          freeServiceChanged();
          // The change is announced in either case, but the screen is replaced only while the
          // sender is still open.
          if (sender.isOpen) navigation.replace('OpenFreeServiceSuccessful');
        },
      },
    );
  };
}
