import { rootStores } from '@/stores';

/** Tells whether she is signed in, and asks her to if not. */
export function requireSignIn(): boolean {
  const { currentCustomerStore } = rootStores;
  if (!currentCustomerStore.id) currentCustomerStore.setLoginModalVisible(true);
  return !!currentCustomerStore.id;
}
