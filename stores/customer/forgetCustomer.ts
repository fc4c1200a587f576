import { runInAction } from 'mobx';
import { resetQueriseStore } from '@/api/gateway';
import { push } from '@/platform/sdk/push';
import { forget } from '../forget';
import { rootStores } from '../index';
import { reporter } from '../reporter';
import { leavePosts } from './leavePosts';
import { session } from './session';
import { sessionJar } from './sessionJar';
import { visitorTags } from './visitorTags';

interface Ending {
  /** She hasn't signed out: her addresses, posts and unsettled payments wait for her. */
  isExpired?: boolean;
  /** She was never let in, and goes on as the visitor who gave these answers. */
  keepsPersona?: boolean;
  /** She has opened nothing yet that could be hers, and stays where she is. */
  isIdle?: boolean;
  /** Another customer has signed in, so the session in the jar is no longer hers. */
  isReplaced?: boolean;
}

/**
 * Takes all that is hers from the device, at every end of a session. Each store says in
 * `defineStore` what it keeps. Telling the service is up to the caller.
 */
export function forgetCustomer({ isExpired, isReplaced, keepsPersona, isIdle }: Ending = {}): void {
  const { currentCustomerStore, modalStore, panelStore, paymentsStore, userPersonaStore } =
    rootStores;
  const { id, localShippingAddresses, shippingAddress, leftAddresses } = currentCustomerStore;
  runInAction(() => {
    // Open dialogs and panels go with her, as her screens do.
    const staysOpen = keepsPersona || isIdle;
    if (id && !staysOpen) {
      modalStore.hide();
      panelStore.onClose();
      panelStore.hidePicker();
    }
    session.end(staysOpen);
    for (const store of Object.values(rootStores)) {
      if (store !== userPersonaStore || !keepsPersona) forget(store);
    }
    currentCustomerStore.hasTopic = true;
    if (isExpired || isReplaced) {
      currentCustomerStore.leftAddresses = id
        ? { id, localShippingAddresses, shippingAddress }
        : leftAddresses;
    } else {
      const isOthers = ({ customerId }: { customerId?: string | null }) => customerId !== id;
      paymentsStore.attempts = paymentsStore.attempts.filter(isOthers);
      paymentsStore.chargeToSign = null;
    }
  });
  leavePosts(id, !isExpired && !isReplaced);

  push.deleteAlias({ sequence: 9 });
  push.addTags({ sequence: 4, tags: visitorTags() });
  reporter.unBindSensors();
  resetQueriseStore();
  if (!isReplaced) sessionJar.clear();
}
