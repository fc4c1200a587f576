import { when } from 'mobx';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { navigationRef } from '../navigation/navigationRef';
import { watchSession } from '../requests/watchSession';

/** Asked of the navigator, as a push may have opened a screen or a tab at this very moment. */
function hasOpenedAnything() {
  if (!navigationRef.isReady()) return false;
  const { isFromNotification }: { isFromNotification?: boolean } =
    navigationRef.getCurrentRoute()?.params ?? {};
  return (navigationRef.getRootState()?.routes.length ?? 0) > 1 || !!isFromNotification;
}

/**
 * The service has ended her session. Over whatever she is doing, the form asks her to sign in again;
 * by closing it she becomes a visitor. Resolves with whether the same customer goes on.
 */
export async function renewSession(): Promise<boolean> {
  const { appStore, currentCustomerStore } = rootStores;
  const isSamePerson = watchSession();
  // At the start she hasn't begun anything yet.
  const isIdle = session.state === 'saved' && !hasOpenedAnything();

  if (isIdle) forgetCustomer({ isExpired: true, isIdle });
  else if (session.expire()) {
    currentCustomerStore.loginModalAction = null;
    currentCustomerStore.setVerificationCodeModalVisible(true);
    appStore.showToastWithOpacity('登入已过期，请重新登入');
  }
  await when(() => session.state === 'current' || session.state === 'visitor');
  return isSamePerson() && session.state === 'current';
}
