import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { enableCustomerContract } from '@/features/payments/kit/customerContract';
import type { OrderAnswer } from '@/features/payments/kit/Payment';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import { queryMePayContract } from './queryMePayContract';

/**
 * A plan bought with automatic renewal: she signs in WeChat, and the service charges by itself.
 * Answers as a purchase does, once that charge has ended.
 */
export async function signForPlan(planId: string, isWanted: () => boolean): Promise<OrderAnswer> {
  rootStores.subscriptionStore.charge_after_entrust_id = null;
  AnalyticsTracker.onEvent({ id: 'charge_after_entrust_start' });
  const refusal = await visitWeChat(planId, isWanted);
  if (refusal === undefined) return queryMePayContract();
  AnalyticsTracker.onEvent({
    id: 'charge_after_entrust_fail',
    attributes: { error_message: refusal },
  });
  return { errors: [refusal] };
}

/** Ends once she is back from WeChat, or with the reason why it never opened. */
function visitWeChat(planId: string, isWanted: () => boolean) {
  return new Promise<string | undefined>((resolve) => {
    let isInWeChat = false;
    const stopListening = appState.listen((status) => {
      // WeChat's word can come after she has. The charge's id is stored just before it opens.
      const wasThere = isInWeChat || rootStores.subscriptionStore.charge_after_entrust_id;
      if (status === 'active' && wasThere) end();
    });
    function end(refusal?: string) {
      stopListening();
      resolve(refusal);
    }
    enableCustomerContract(false, true, planId, isWanted).then((outcome) => {
      if (outcome === 'WeChat_GOBACK') isInWeChat = true;
      else end(outcome.message);
    });
  });
}
