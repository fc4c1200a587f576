import { rootStores } from '@/stores';

/** Call it when a request leaves. What it gives turns false once she has signed out. */
export function watchSession(): () => boolean {
  const { currentCustomerStore } = rootStores;
  const { signOutCount } = currentCustomerStore;
  return () => currentCustomerStore.signOutCount === signOutCount;
}
