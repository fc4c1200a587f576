import { runInAction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { callSafely } from '@/api/failures';
import { type OnFailure, QForAnybody, resetQueriseStore } from '@/api/gateway';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Me } from '@/stores/records';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { getOrders } from '../loaders/getOrders';
import { getProductSearchSections } from '../loaders/getProductSearchSections';
import { reportMilestone } from './reportMilestone';

interface SignInOptions {
  /** The number that she typed, for the diagnostics. */
  telephone?: string;
  showToast?: boolean;
  newCustomer?: boolean;
  isShowFillSalesCodeModal?: boolean;
}

/**
 * With a new session in the jar: loads her record and fills the stores. `onSuccess` runs before
 * they are filled; `onNoCustomer` runs instead of the other two when the session names nobody.
 */
export function getCurrentCustomerAfterSignIn(
  onSuccess?: () => void,
  onFailure?: OnFailure,
  options: SignInOptions = {},
  keepPersona = false,
  onNoCustomer?: () => void,
) {
  QForAnybody(
    SERVICE_TYPES.me.QUERY_ME,
    {},
    ({ data }) => {
      const { me } = data;
      if (!me) return onNoCustomer?.();

      resetQueriseStore(() => {
        const { appStore, currentCustomerStore } = rootStores;
        const { id: formerId } = currentCustomerStore;
        runInAction(() => {
          storeCustomer(data, keepPersona);
          if (me.id !== formerId) noteOwedSteps(me, options);
        });
        currentCustomerStore.setVerificationCodeModalVisible(false);
        getOrders();
        if (options.showToast) appStore.showToastWithOpacity('登入成功');
        // Another's screens are built anew for her, and the home then leads her on.
        if (formerId && me.id !== formerId) appStore.finishedLoginStatus.beginning = true;
        letHerIn(options);
      });
      onSuccess?.();
    },
    (message) => {
      onFailure?.(message);
      reportMilestone('signin_user_ready_error', options.telephone);
    },
  );
}

function noteOwedSteps(me: Me, { isShowFillSalesCodeModal = false }: SignInOptions) {
  const { finishedLoginStatus } = rootStores.appStore;
  finishedLoginStatus.bindTelephone = !me.telephone;
  finishedLoginStatus.fillSalesCode = isShowFillSalesCodeModal;
}

function letHerIn({ telephone }: SignInOptions) {
  const { appStore, currentCustomerStore } = rootStores;
  // A screen's fault must not leave her signed in behind the guide.
  callSafely(() => currentCustomerStore.loginModalAction?.());
  if (!appStore.isGuided) {
    appStore.finishedLoginStatus.beginning = true;
    appStore.isGuided = true;
  }
  reportMilestone('signin_user_ready', telephone);
  AnalyticsTracker.onEvent({ id: 'signin_user_ready' });
  // Last, as the texts and banners that it refreshes depend on her persona.
  getProductSearchSections();
}
