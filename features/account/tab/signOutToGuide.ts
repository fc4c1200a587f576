import { SERVICE_TYPES } from '@/api';
import { Mutate, resetQueriseStore } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';

/** Lets the request leave with the session that it is to end. */
const HEAD_START_MS = 1000;

let isSigningOut = false;

/** Signs her out and leads back to the launch guide, whatever the service answers. */
export function signOutToGuide() {
  if (isSigningOut) return;
  isSigningOut = true;
  Mutate(SERVICE_TYPES.me.MUTATION_SIGNOUT, {});
  setTimeout(returnToGuide, HEAD_START_MS);
}

/** The device's half of a sign-out, for when the service has ended her session. */
export function returnToGuide() {
  resetQueriseStore(() => {
    const { appStore, modalStore } = rootStores;
    isSigningOut = false;
    appStore.isGuided = false;
    forgetCustomer();
    AnalyticsTracker.onPageEnd('UserProfile');
    AnalyticsTracker.onPageStart('Guide');
    modalStore.currentRoutes = [];
  });
}
