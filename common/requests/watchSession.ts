import { rootStores } from '@/stores';

/** Call it when a request leaves. Returns a function that says false once she has signed out. */
export function watchSession(): () => boolean {
  const { currentCustomerStore } = rootStores;
  const { signOutCount } = currentCustomerStore;
  return () => currentCustomerStore.signOutCount === signOutCount;
}
