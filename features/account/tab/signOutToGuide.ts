import { runInAction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { sendInPassing } from '@/common/requests/inPassing';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { leavePosts } from '@/stores/customer/leavePosts';
import { session } from '@/stores/customer/session';

/** Lets the request leave with the session that it is to end. */
const HEAD_START_MS = 1000;

/** Signs her out and leads back to the launch guide, whatever the service answers. */
export function signOutToGuide() {
  if (session.state === 'leaving') return;
  session.leave();
  sendInPassing(SERVICE_TYPES.me.MUTATION_SIGNOUT, {});
  // Should the app end before the rest goes, its next start would take this for an expiry.
  leavePosts(session.customerId, true);
  setTimeout(returnToGuide, HEAD_START_MS);
}

/** The device's half of a sign-out, for when the service has ended her session. */
export function returnToGuide() {
  const { appStore } = rootStores;
  runInAction(() => {
    appStore.isGuided = false;
    forgetCustomer();
  });
}
