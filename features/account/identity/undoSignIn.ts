import { SERVICE_TYPES } from '@/api';
import { Mutate, resetQueriseStore } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';

const SIGN_OUT_AFTER_MS = 2000;

/** She gave no number. Having answered the persona questions, she stays on the tabs as a visitor. */
export function undoSignIn(isGuided: boolean) {
  const { appStore, modalStore } = rootStores;
  const isSameSession = watchSession();
  const signOut = () => {
    if (!isSameSession()) return;
    forgetCustomer({ keepsPersona: true });
    AnalyticsTracker.onPageEnd('BindPhone');
    AnalyticsTracker.onPageStart(isGuided ? 'Home' : 'Guide');
    modalStore.currentRoutes = [];
  };

  appStore.showToast('登入失败', 'error');
  Mutate(SERVICE_TYPES.me.MUTATION_SIGNOUT, {});
  appStore.isGuided = isGuided;
  setTimeout(() => resetQueriseStore(signOut), SIGN_OUT_AFTER_MS);
}
