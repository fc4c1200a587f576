import { rootStores } from '../../stores';
import { oneClickSignIn } from '../platform/oneClickSignIn';
import { settings } from '../settings';

/** Starts the one-click sign-in SDK, which only a visitor needs. */
export function initJVerification() {
  if (rootStores.currentCustomerStore.id) return;
  // Without the SDK she signs in by SMS code, so there is nothing to tell her.
  oneClickSignIn.initClient(settings.pushAppKey).catch(() => {});
}
