import { rootStores } from '@/stores';

/** A visitor is asked to sign in, and taps again afterwards. */
export function ifSignedIn(action: () => void) {
  const { currentCustomerStore } = rootStores;
  if (currentCustomerStore.id) action();
  else currentCustomerStore.setLoginModalVisible(true);
}
