import { when } from 'mobx';
import { useRef } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { getProductSearchSections } from '@/common/loaders/getProductSearchSections';
import { SignInWaiting } from '@/common/signIn/SignInWaiting';
import { rootStores } from '@/stores';
import { queryNonSubscriberData } from '../non-member/queryNonSubscriberData';

const PATIENCE_MS = 2000;
const PRELOAD_DELAY_MS = 1000;

/** Returns the action that opens the sign-in, and loads the home while she is busy with it. */
export function useGuideSignIn() {
  const { appStore, currentCustomerStore, modalStore } = rootStores;
  // One-click sign-in, which starts once she has agreed, is waited for only the first time.
  const hasWaited = useRef(false);

  async function whenOneClickIsReady() {
    if (appStore.isPreLoginSuccess || hasWaited.current) return;
    hasWaited.current = true;
    // The back key can't close it, else the form would come up over whatever she did next.
    const waiting = <SignInWaiting />;
    modalStore.show(waiting, false);
    await when(() => appStore.isPreLoginSuccess, { timeout: PATIENCE_MS }).catch(() => {});
    modalStore.hide(waiting);
  }

  return () => {
    // The second half of a double tap.
    if (modalStore.modalVisible) return;
    whenOneClickIsReady().then(() => currentCustomerStore.setLoginModalVisible(true));
    AnalyticsTracker.onEvent({ id: 'guide_login', label: '引导页点击立即登入' });
    setTimeout(() => {
      getProductSearchSections();
      queryNonSubscriberData();
    }, PRELOAD_DELAY_MS);
  };
}
