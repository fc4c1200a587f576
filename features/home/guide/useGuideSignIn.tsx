import { useRef } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { getProductSearchSections } from '@/common/loaders/getProductSearchSections';
import { SignInWaiting } from '@/common/signIn/SignInWaiting';
import { rootStores } from '@/stores';
import { queryNonSubscriberData } from '../non-member/queryNonSubscriberData';

const RETRY_MS = 1000;
const MAX_RETRIES = 2;
const PRELOAD_DELAY_MS = 1000;

/** Returns the action that opens the sign-in, and loads the home while she is busy with it. */
export function useGuideSignIn() {
  const { appStore, currentCustomerStore, modalStore } = rootStores;
  // Never reset: one-click sign-in is waited for only the first time.
  const tries = useRef(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  function showLoginModal() {
    if (!appStore.isPreLoginSuccess && ++tries.current <= MAX_RETRIES) {
      retry.current = setTimeout(showLoginModal, RETRY_MS);
      return;
    }
    modalStore.hide();
    currentCustomerStore.setLoginModalVisible(true, () => {
      modalStore.currentRoute = 'Home';
    });
  }

  return () => {
    clearTimeout(retry.current);
    // The back key can't close it, else the form would come up over whatever she did next.
    if (!appStore.isPreLoginSuccess) modalStore.show(<SignInWaiting />, false);
    showLoginModal();
    AnalyticsTracker.onEvent({ id: 'guide_login', label: '引导页点击立即登入' });
    setTimeout(() => {
      getProductSearchSections();
      queryNonSubscriberData();
    }, PRELOAD_DELAY_MS);
  };
}
