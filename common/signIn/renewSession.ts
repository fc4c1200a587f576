import { when } from 'mobx';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { watchSession } from '../requests/watchSession';

let renewal: Promise<boolean> | undefined;

/**
 * The service has ended her session. Over whatever she is doing, the form asks her to sign in again;
 * by closing it she becomes a visitor. Resolves with whether the same customer goes on.
 */
export function renewSession(): Promise<boolean> {
  renewal ??= askHerToSignIn().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

async function askHerToSignIn() {
  const { currentCustomerStore: customer } = rootStores;
  const isIn = (session: typeof customer.session) => customer.session === session;
  const isSameSession = watchSession();

  // When the start finds out, she hasn't begun anything yet.
  if (isIn('current')) {
    customer.session = 'ended';
    customer.loginModalAction = null;
    customer.setVerificationCodeModalVisible(true);
    rootStores.appStore.showToastWithOpacity('登入已过期，请重新登入');
    await when(() => !isIn('ended') || !customer.loginModalVisible);
  }
  if (!isSameSession()) {
    // She was signing out.
    customer.setVerificationCodeModalVisible(false);
    return false;
  }
  if (isIn('current')) return true;
  forgetCustomer({ isExpired: true });
  return false;
}
