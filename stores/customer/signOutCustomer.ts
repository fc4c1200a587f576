/*
 * Turns the signed-in customer back into an anonymous visitor. Push alias and tags change first,
 * then her record returns to its initial values, the cookies are cleared, and the other stores
 * drop what they held for her. What depends on her old record has to run before that reset.
 */
import { push } from '@/platform/sdk/push';
import { rootStores } from '../index';
import { reporter } from '../reporter';
import type { CurrentCustomerStore } from './CurrentCustomerStore';
import { CustomerRecord } from './CustomerRecord';
import { sessionJar } from './sessionJar';
import { visitorTags } from './visitorTags';

/** Every other field returns to its initial value, so a new one can't leak to the next customer. */
const KEPT_FIELDS: ReadonlySet<string> = new Set<keyof CustomerRecord>([
  'loginModalVisible',
  'loginModalAction',
  'visibleLocalTelephone',
  'enableAutoTrack',
  'available_purchase_credit',
  'lastShowGuideViewTime',
  'roles',
  'shareGuideViewCount',
  'firstCustomerPhotoIncentive',
  'hasTopic',
  'signOutCount',
]);

export function signOutCustomer(customer: CurrentCustomerStore, keepPersona: boolean): void {
  // This count and `hasTopic` are both in `KEPT_FIELDS`, so the reset below leaves them as written
  // here.
  customer.signOutCount += 1;

  push.deleteAlias({ sequence: 9 });
  push.addTags({ sequence: 4, tags: visitorTags() });
  customer.hasTopic = true;
  reporter.unBindSensors();

  // Asked before the reset, while the flag still describes the customer who is leaving.
  if (customer.isSubscriber) rootStores.productsClothingStore.cleanFilterSize();

  // Without a previous address, the next sign-in always lists the one from the server.
  const signedOut = Object.entries({ ...new CustomerRecord(), shippingAddress: null });
  Object.assign(customer, Object.fromEntries(signedOut.filter(([name]) => !KEPT_FIELDS.has(name))));
  // Not waited for: `sessionJar.read` does the waiting, so signing out stays synchronous.
  sessionJar.clear();

  resetOtherStores(keepPersona);
}

function resetOtherStores(keepPersona: boolean): void {
  rootStores.collectionsStore.clearRecall();
  rootStores.salesmanStore.updateSalesman(null);
  rootStores.daqStore.resetNewRegisterData();
  rootStores.guideStore.signOut();
  rootStores.recommendServiceStore.reset();
  rootStores.recommendStore.resetPresonalRecommend();
  rootStores.citiesStore.reset();
  rootStores.customerFollowStore.resetFollowData();
  rootStores.bannerHomeStore.resetHomeBanner();
  rootStores.mallStore.reset();
  rootStores.totesStore.reset();
  rootStores.subscriptionStore.charge_after_entrust_id = null;

  // Only the persona is optional; everything above is reset either way.
  if (keepPersona) return;
  rootStores.userPersonaStore.updatePortrait(null);
  rootStores.userPersonaStore.updatePortraitAnswers(null);
  rootStores.userPersonaStore.updateCustomerPortraitStyles([]);
}
