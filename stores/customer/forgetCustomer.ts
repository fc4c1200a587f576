import { runInAction } from 'mobx';
import { push } from '@/platform/sdk/push';
import { forget } from '../forget';
import { rootStores } from '../index';
import { reporter } from '../reporter';
import { sessionJar } from './sessionJar';
import { visitorTags } from './visitorTags';

interface Ending {
  /** She hasn't signed out: she finds her addresses when she comes back. */
  isExpired?: boolean;
  /** She was never let in, and goes on as the visitor who gave these answers. */
  keepsPersona?: boolean;
  /** Another customer has signed in, so the session in the jar is no longer hers. */
  isReplaced?: boolean;
}

/**
 * Takes all that is hers from the device, at every end of a session. Each store says in
 * `defineStore` what it keeps. Telling the service is up to the caller.
 */
export function forgetCustomer({ isExpired, isReplaced, keepsPersona }: Ending = {}): void {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const { id, localShippingAddresses, shippingAddress } = currentCustomerStore;
  runInAction(() => {
    currentCustomerStore.signOutCount += 1;
    for (const store of Object.values(rootStores)) {
      if (store !== userPersonaStore || !keepsPersona) forget(store);
    }
    currentCustomerStore.hasTopic = true;
    if (id && (isExpired || isReplaced)) {
      currentCustomerStore.leftAddresses = { id, localShippingAddresses, shippingAddress };
    }
  });

  push.deleteAlias({ sequence: 9 });
  push.addTags({ sequence: 4, tags: visitorTags() });
  reporter.unBindSensors();
  if (!isReplaced) sessionJar.clear();
}
