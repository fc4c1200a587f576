import { rootStores } from '@/stores';

/** Tells whether she is signed in. A visitor is asked to, and `onSignIn` runs once she has. */
export function requireSignIn(onSignIn?: () => void): boolean {
  const { currentCustomerStore } = rootStores;
  if (!currentCustomerStore.id) currentCustomerStore.setLoginModalVisible(true, onSignIn);
  return !!currentCustomerStore.id;
}
