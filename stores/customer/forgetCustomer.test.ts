/*
 * Fills the stores with values that they don't start with, ends the session and describes what
 * still differs from a new instance. The result must equal `LEFT` exactly, so a field that newly
 * survives, or no longer does, fails the test until the list agrees.
 */
import { forget } from '../forget';
import { rootStores } from '../index';
import { forgetCustomer } from './forgetCustomer';

/** What may stay on a device that changes hands. Whatever a store has besides is hers. */
const LEFT = {
  appStore: 'all but finishedLoginStatus toastMessage',
  bannerHomeStore: 'all but sectionHeights topActivity',
  brandHomeStore: 'all',
  brandsStore: 'all',
  citiesStore: 'cities hotCities',
  collectionsHotStore: 'all',
  collectionsNewArrivalStore: 'all',
  collectionsStore: 'all but recall_collections',
  copyWritingStore: 'all',
  currentCustomerStore: `enableAutoTrack hasTopic isAskedToSignIn lastShowGuideViewTime
    loginModalAction requestOneClickLogin visibleLocalTelephone`,
  // Posts of others.
  customerPhotosStore: 'all but likesStatus',
  daqStore: 'all',
  faqStore: 'all',
  filtersTermsStore: 'all',
  guideStore: 'all but closetGuideCountInProductDetail',
  lookBookStore: 'all',
  modalStore: 'all',
  occasionStore: 'all',
  panelStore: 'all',
  // Those of others.
  paymentsStore: 'attempts',
  productsOccasionStore: 'all',
  subscriptionStore: 'all',
  viewableStore: 'all',
};

const { UIScreen: _, ...stores } = rootStores;
type Fields = Record<string, unknown>;

/** Unlike anything that a field starts with. */
function otherThan(value: unknown) {
  // For instance false becomes true, 0 becomes 1 and an empty list gets an item; null and texts
  // become an object.
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'number') return value + 1;
  return Array.isArray(value) ? ['filled'] : { filled: true };
}

/**
 * Names the shorter side: with 2 of 5 fields gone it is "all but" those two, with 2 of 4 gone it
 * lists the two that are left. Nothing left gives an empty text.
 */
function describeLeft(store: object, fresh: object) {
  const names = Object.keys(fresh).sort();
  // "Left" means unlike the start, so `hasTopic` counts, which `forgetCustomer` itself sets to
  // true.
  const isLeft = (name: string) =>
    JSON.stringify((store as Fields)[name]) !== JSON.stringify((fresh as Fields)[name]);
  const gone = names.filter((name) => !isLeft(name));
  if (gone.length === 0) return 'all';
  return gone.length * 2 < names.length
    ? `all but ${gone.join(' ')}`
    : names.filter(isLeft).join(' ');
}

test('on a device with every field filled, nothing of hers outlasts her session', () => {
  const fresh = Object.entries(stores).map(
    ([name, store]) => [name, new (store.constructor as new () => object)()] as const,
  );
  for (const store of Object.values(stores) as object[] as Fields[]) {
    // This gives her an id too, and payment attempts without a `customerId`, which therefore pass
    // for another's and stay.
    for (const [name, value] of Object.entries(store)) store[name] = otherThan(value);
  }
  forgetCustomer();

  const left = fresh.map(([name, initial]) => [
    name,
    describeLeft(stores[name as keyof typeof stores], initial),
  ]);
  // Stores with nothing left are dropped, so `LEFT` needn't name them.
  expect(Object.fromEntries(left.filter(([, fields]) => fields))).toEqual(
    Object.fromEntries(
      Object.entries(LEFT).map(([name, text]) => [name, text.replace(/\s+/g, ' ')]),
    ),
  );
});

test('a visitor who is not let in after all keeps her persona', () => {
  const { userPersonaStore } = rootStores;
  forget(userPersonaStore);
  userPersonaStore.updatePortraitAnswers({ userAge: { portrait_question_id: 1 } });
  forgetCustomer({ keepsPersona: true });
  expect(userPersonaStore.portraitAnswers).not.toBeNull();
  // Without the option the same answers go, so it was the option that kept them.
  forgetCustomer();
  expect(userPersonaStore.portraitAnswers).toBeNull();
});
