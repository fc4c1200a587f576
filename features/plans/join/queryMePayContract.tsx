import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_CONTRACT } from '@/api/groups/me';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { ToastView } from '@/common/ui/layers/ToastView';
import type { OrderAnswer } from '@/features/payments/kit/Payment';
import { rootStores } from '@/stores';
import type { Answer } from '@/stores/records';

type Signed = Answer<typeof QUERY_ME_CONTRACT, 'me'>;

const WAIT_MS = 1500;
const CONTRACT_ATTEMPTS = 5;
const waits = { firstWaitMs: WAIT_MS, waitMs: WAIT_MS };

/** The notices have said it already. */
const SILENT_REFUSAL = [{}];

/**
 * After a signing: waits for the contract, and then for the first charge under it. It belongs to no
 * screen, and goes on when hers has closed.
 */
export function queryMePayContract(): Promise<OrderAnswer> {
  const poll = new Poll();
  const hideNotice = showWaitingNotice(<ToastView message="正在处理续费" dim={0.5} />, {
    allowCancel: true,
  });

  return new Promise((resolve) => {
    function fail(isUnclear: boolean) {
      const hideFailure = showWaitingNotice(
        <ToastView message="续费失败，请手动续费" hasSpinner={false} />,
        { allowCancel: true },
      );
      setTimeout(hideFailure, WAIT_MS);
      emit('planTermsChanged');
      resolve({ errors: SILENT_REFUSAL, isUnclear });
    }

    function followCharge(me: Signed) {
      const id = rootStores.subscriptionStore.charge_after_entrust_id;
      // Here, and for a state that we don't know, the notice stays until she dismisses it.
      const giveUp = () => resolve({ errors: SILENT_REFUSAL, isUnclear: true });
      if (!id) return giveUp();
      poll.start({
        ...waits,
        ask: () => ask(SERVICE_TYPES.customerContract.CHARGE_AFTER_ENTRUST, { id }),
        onAnswer({ charge_after_entrust: charge }) {
          if (charge?.state === 'charging') return 'again';
          if (charge?.state === 'complete') {
            hideNotice();
            AnalyticsTracker.onEvent({ id: 'charge_after_entrust_success' });
            resolve({ order: { successful: true } });
          } else if (charge?.state === 'charge_failed') {
            storeContract(me);
            fail(false);
          } else giveUp();
          return 'done';
        },
      });
    }

    poll.start({
      ...waits,
      limit: CONTRACT_ATTEMPTS,
      // She may have signed all the same, and is charged as soon as the service hears of it.
      onLimit: () => fail(true),
      ask: () => ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {}),
      onAnswer({ me }) {
        if (!me?.enable_payment_contract?.length) return 'again';
        followCharge(me);
        return 'done';
      },
    });
  });
}

function storeContract({ enable_payment_contract, subscription, free_service }: Signed) {
  const { currentCustomerStore } = rootStores;
  currentCustomerStore.updateContract(enable_payment_contract);
  if (!subscription) return;
  currentCustomerStore.updateSubscriptionType(subscription.subscription_type);
  currentCustomerStore.updateContractDisplay(subscription.contract_display);
  currentCustomerStore.updateFreeService(free_service);
}
