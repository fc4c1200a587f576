import type { ResultOf } from 'gql.tada';
import { runInAction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { callSafely } from '@/api/failures';
import { type OnFailure, resetQueriseStore } from '@/api/gateway';
import type { QUERY_ME } from '@/api/groups/me';
import { whenQuiet } from '@/api/whenQuiet';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { getOrders } from '../loaders/getOrders';
import { getProductSearchSections } from '../loaders/getProductSearchSections';
import { ask } from '../requests/ask';
import { Poll } from '../requests/Poll';
import { endGuide } from './endGuide';
import { reportMilestone } from './reportMilestone';

interface SignInOptions {
  /** The number that she typed, for the diagnostics. */
  telephone?: string;
  showToast?: boolean;
  newCustomer?: boolean;
  isShowFillSalesCodeModal?: boolean;
}

/** One for all, so that only the latest sign-in counts. */
const poll = new Poll();

/**
 * With a new session in the jar: asks for her record until it comes, and fills the stores. `onSuccess`
 * runs before they are filled, `onFailure` when the first try has failed; `onNoCustomer` runs instead
 * of the other two when the session names nobody.
 */
export function getCurrentCustomerAfterSignIn(
  onSuccess?: () => void,
  onFailure?: OnFailure,
  options: SignInOptions = {},
  keepPersona = false,
  onNoCustomer?: () => void,
) {
  session.begin();
  poll.start({
    ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
    onAnswer(data) {
      if (data.me) {
        resetQueriseStore(() => letHerIn(data, options, keepPersona));
        onSuccess?.();
      } else {
        session.refuse();
        onNoCustomer?.();
      }
      return 'done';
    },
    onFailure(message, round) {
      if (round > 1) return undefined;
      onFailure?.(message);
      reportMilestone('signin_user_ready_error', options.telephone);
      return undefined;
    },
  });
}

function letHerIn(
  data: ResultOf<typeof QUERY_ME>,
  { telephone, showToast, isShowFillSalesCodeModal = false }: SignInOptions,
  keepPersona: boolean,
) {
  const { appStore, currentCustomerStore } = rootStores;
  const { id: formerId } = currentCustomerStore;
  const isOther = data.me?.id !== formerId;
  runInAction(() => {
    storeCustomer(data, keepPersona);
    if (!isOther) return;
    appStore.finishedLoginStatus.fillSalesCode = isShowFillSalesCodeModal;
  });
  currentCustomerStore.setVerificationCodeModalVisible(false);
  getOrders();
  if (showToast) appStore.showToastWithOpacity('登入成功');
  // Another's screens are built anew for her, and the home then leads her on.
  if (formerId && isOther) appStore.finishedLoginStatus.beginning = true;
  // A screen's fault must not leave her signed in behind the guide.
  callSafely(() => currentCustomerStore.loginModalAction?.());
  endGuide();
  reportMilestone('signin_user_ready', telephone);
  AnalyticsTracker.onEvent({ id: 'signin_user_ready' });
  // Last, as the texts and banners that it refreshes depend on her persona.
  whenQuiet('in the lists', getProductSearchSections);
}
