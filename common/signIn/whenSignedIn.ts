import { rootStores } from '@/stores';

/** For a tap that needs a customer: a visitor is asked to sign in, and nothing else happens. */
export const whenSignedIn = (action: () => void) => () => {
  const { currentCustomerStore } = rootStores;
  if (currentCustomerStore.id) action();
  else currentCustomerStore.setLoginModalVisible(true);
};
