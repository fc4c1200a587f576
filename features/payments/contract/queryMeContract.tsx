import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { ToastView } from '@/common/ui/layers/ToastView';
import { rootStores } from '@/stores';
import { showAlert } from './contractAlerts';

const WAIT_MS = 1500;

export interface Lookup {
  /** The store holds the contract by then. */
  onSigned(): void;
  navigation: AppNavigation;
  openFreeService?: boolean;
}

/** One for the whole app: a new lookup takes the place of the last. */
const poll = new Poll();

/** Learns from the service whether she signed in WeChat. When it can't tell, it asks her. */
export function queryMeContract(lookup: Lookup) {
  const hideNotice = showWaitingNotice(<ToastView message="正在获取签约结果" />, {
    allowCancel: true,
  });

  poll.start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {}),
    firstWaitMs: WAIT_MS,
    waitMs: WAIT_MS,
    limit: 3,
    onLimit: () => askWhetherSigned(lookup),
    onAnswer({ me }) {
      if (!me?.enable_payment_contract?.length) return 'again';
      const { currentCustomerStore } = rootStores;
      hideNotice();
      currentCustomerStore.updateContract(me);
      currentCustomerStore.updateSubscriptionParts(me);
      currentCustomerStore.updateFreeService(me);
      AnalyticsTracker.onEvent({ id: 'contract_success' });
      lookup.onSigned();
      return 'done';
    },
  });
}

function askWhetherSigned(lookup: Lookup) {
  const { navigation, openFreeService } = lookup;
  showAlert({
    message: '是否开通成功?',
    showCloseIcon: true,
    other: [
      {
        title: '开通有疑问',
        type: 'normal',
        onClick: () => navigation.navigate('OpenQuestions', { openFreeService }),
      },
      { title: '开通成功', type: 'highLight', onClick: () => queryMeContract(lookup) },
    ],
  });
}
