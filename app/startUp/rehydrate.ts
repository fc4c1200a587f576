import noop from 'lodash/noop';
import { loadClients } from '@/api/loadClients';
import { whenQuiet } from '@/api/whenQuiet';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { getProductSearchSections } from '@/common/loaders/getProductSearchSections';
import { sendUnsavedAnswers } from '@/features/onboarding/persona/savePersona';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { rootStores } from '@/stores';
import { SESSION_COOKIE } from '@/stores/customer/CookieRecord';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { sessionJar } from '@/stores/customer/sessionJar';
import { loadStore } from '@/stores/persist';
import { getCurrentCustomer } from './getCurrentCustomer';
import { resumePayments } from './resumePayments';

/** Restores the saved customer and her session. It doesn't wait for `me`. */
export async function rehydrate() {
  const { currentCustomerStore, paymentsStore, userPersonaStore } = rootStores;
  // Asked first: Android starts its web engine for this, while the storage answers.
  const reading = sessionJar.read().catch(() => null);
  // Her attempts before she can pay anything else, which would save over them.
  await Promise.all([currentCustomerStore, paymentsStore].map(loadStore));
  AnalyticsTracker.updateSuperProperties();

  // Also without a saved customer: her document may have been damaged.
  const jar = await reading;
  // A jar that can't be read may still hold it. The service will say, and its word makes her copy be
  // read again.
  const hasSession = !!jar?.[SESSION_COOKIE] || (await restoreSession()) || !jar;
  if (currentCustomerStore.id && !hasSession) forgetCustomer({ isExpired: true });

  // The first screen draws from saved state, and preparing these requests would hold it up.
  afterInteractions(() => {
    whenQuiet('in the lists', getProductSearchSections);
    // The first garment or brand that she opens would wait for it.
    whenQuiet('in the lists', () => loadClients().catch(noop));
    if (hasSession) getCurrentCustomer();
    resumePayments();
    loadStore(userPersonaStore).then(sendUnsavedAnswers);
  });
}

/** Puts the saved copy of the session back into the jar. False: there was certainly none. */
const restoreSession = () => rootStores.currentCustomerStore.setCookie().catch(() => true);
