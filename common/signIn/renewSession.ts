import { when } from 'mobx';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { watchSession } from '../requests/watchSession';

/**
 * The service has ended her session. Over whatever she is doing, the form asks her to sign in again;
 * by closing it she becomes a visitor. Resolves with whether the same customer goes on.
 */
export async function renewSession(): Promise<boolean> {
  const { appStore, currentCustomerStore, modalStore } = rootStores;
  const isSamePerson = watchSession();
  // At the start she hasn't begun anything yet, unless a push has opened a screen of hers.
  const isIdle = session.state === 'saved' && modalStore.currentRoutes.length < 2;

  if (isIdle) forgetCustomer({ isExpired: true, isIdle });
  else if (session.expire()) {
    currentCustomerStore.loginModalAction = null;
    currentCustomerStore.setVerificationCodeModalVisible(true);
    appStore.showToastWithOpacity('登入已过期，请重新登入');
  }
  await when(() => session.state === 'current' || session.state === 'visitor');
  return isSamePerson() && session.state === 'current';
}
