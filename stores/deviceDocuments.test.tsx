/*
 * Runs the real stores against a storage, a keychain and a cookie jar that live in memory, to pin
 * down what is saved on the device and what comes back. Before each test a fresh app starts, signs
 * in customer 7 and changes many stores, so each test begins with a filled device. A restart is
 * played by loading the modules anew while the maps stay. The tests then compare the documents,
 * restart, sign out, or let the storage fail until after an answer has come.
 */
import { SESSION_COOKIE } from './customer/CookieRecord';
import type { RootStores } from './index';

/** The stored format: an update of the app must still find what an earlier version saved. */
const MEMBERS = {
  app: `isInstall isGuided userAgreementAccepted lastShowNotifycationDialogTime guid versionData
    latestCheckVersionTime searchHistory dynamicSwitch anonymousId tabbarItems directionalPush`,
  currentCustomer: `id encryptCustomer nickname email avatarUrl telephone simple_telephone
    referralBanner referralUrl referralSenderAmount displayCartEntry followers_count following_count
    roles role creditScores subscription subscription_fees_count shippingAddress
    localShippingAddresses leftAddresses cookie isValidSubscriber isExpiredSubscriber isSubscriber expiresInDays
    subscriptionDate canFillSalesCode customerBindSalesman style attribute_preferences
    enablePaymentContract recommend_service activities latestActivitiyShowTime
    isRemindedWithSizeFilter productsSizeFilter freeService
    hasTopic lastShowGuideViewTime balance shareGuideViewCount
    finishedOnboardingQuestions firstDeliveredTote firstCustomerPhotoIncentive
    customerPhotoIncentiveDetail lockedToteCount registeredAt customer_photo season_sort_switch
    birthdaySummary greetings season_change_prompt recall viewableProductIds`,
  banners: `topBannersData bottomBannersData introduceBannersData secondaryBannersData
    nonMemberListBanner floatHoverBanner occasionBannersData nonSubscriberHomeTop
    nonSubscriberHomeRentalProcess topActivity specialActivity sectionHeights
    productActivities`,
  brands: 'subscriberBanners productsListBanners banners',
  occasion: 'banners',
  collections: 'browse_collections hybrid_collections recall_collections',
  lookbook: 'lookbooks',
  newArrival: 'collections newProducts',
  recommend: 'products presonalRecommend presonalRecommendBanner presonalRecommendItems',
  hot: 'collections',
  guide: `toteCartGuideShowed toteCartVisited closetGuideShowed firstOrderGuideShowed oldToteCartGuideShowed
    productGuideShowed isHiveBoxGuideShowed buyClothesGuideShowed rateToteGuideShowed
    taggingCustomerPhotosGuideShowed toteCartFreeService photosTaggingBubble productSeasonGuide
    productDetailPointTipGuide productDetailTipGuide recommendedResultGuide
    closetGuideCountInProductDetail personalRecommendGuide detialsProductCodeShareGuide
    fitFirstBubbleGuide isFirstShowNonMemberHome isShowedPlaceOrderExpressBanner`,
  toteCart: 'toteCart nowAccessoryCount nowClothingCount',
  copyWritingStore: `non_subscriber_home_page non_subscriber_tote_page customer_photo_page
    wechat_subscribe_message_configs searching_feature open_wechat_subscribe
    subscriber_benefit_image_url referral mall`,
  searchStore: 'searchHistory',
  userPersonaStore:
    'portraitAnswers unsavedAnswers portrait customerPortraitStyles showedQuestionIds',
  citiesStore: 'cityHistory forecast currentCityname currentWeatherCity',
  salesmanStore: 'salesman withdrawalName withdrawalAlipayAccount',
  recommendServiceStore: 'recommendServiceRemind',
  productsClothingStore: 'filters',
  daqStore: 'recommendService newRegisterProducts newRegisterCloset newRegisterOnClick',
  faq: 'faqData faqVersion',
};

/**
 * The device itself: both maps belong to the test file, so they survive `jest.resetModules` as a
 * disk survives a restart. Jest moves its mock factories above the imports and lets them refer to
 * outer variables only if their names begin with `mock`.
 */
const mockStorage = new Map<string, string>();
const mockKeychain = new Map<string, string>();
const cookie = { domain: 'app.test', name: SESSION_COOKIE, path: '/' };
const mockJar = { [SESSION_COOKIE]: { ...cookie, value: 's3cret' } };

jest.mock('@/platform/device/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async (key: string) => {
      // The mere presence of the key `busy` makes each read fail, whichever document is asked for;
      // writes still succeed.
      if (mockStorage.has('busy')) throw new Error('busy');
      return mockStorage.get(key) ?? null;
    },
    setItem: async (key: string, text: string) => mockStorage.set(key, text),
  },
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => mockKeychain.set(key, value),
  deleteItemAsync: async (key: string) => mockKeychain.delete(key),
}));
// `clear` leaves the jar's content alone, so a cookie that is gone after a sign-out was removed by
// the stores and not by this mock.
jest.mock('@/platform/device/cookieJar', () => ({
  cookieJar: { read: async () => mockJar, clear: async () => {} },
}));

/**
 * A timer fires only after the queued promise callbacks have run. The mocks above never wait for a
 * timer themselves, so their chained reads and writes are through by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const documents = () =>
  Object.fromEntries([...mockStorage].map(([key, text]) => [key, JSON.parse(text)]));

/** Like the server's, it has null for everything else. */
const answerWith = (members: Record<string, unknown>) =>
  new Proxy(members, { get: (_, name: string) => members[name] ?? null }) as never;

/** The stores of a freshly started app. */
async function start() {
  // Gives the next `require` new modules, and with them new stores and an empty memory of what was
  // loaded or forgotten. Whatever a test needs from the stores' modules must therefore be required
  // after `start`, or it would act on the stores of an earlier run.
  jest.resetModules();
  const { rootStores } = require('./index') as typeof import('./index');
  // Read for its effect: touching each getter makes the store and starts loading it. Otherwise a
  // store that no test line reads would never exist.
  Object.values(rootStores);
  await settle();
  return rootStores;
}

/** Signs in, and changes something in every saved store and in some that aren't. */
async function signInAndBrowse(stores: RootStores) {
  const { answered } = require('@/testing/answered') as typeof import('@/testing/answered');
  const record = answered({ id: '1' } as never);
  const list = [record];
  const answer = answered({
    salesman: record,
    me: answerWith({
      id: '7',
      nickname: 'Lin',
      subscription: { id: '1', billing_date: '2999-01-01', greetings: list },
      shipping_address: { address_1: '长安街1号' },
      current_weather_city: { name: '上海市' },
      portrait: record,
      customer_photo: { liked_count: 4 },
    }),
  });
  // Has to precede the changes below. For an id that is new to the store, it resets the popups
  // and, as this answer has a subscription, cleans the size filter, which would undo what is set
  // for them further down.
  require('./customer/storeCustomer').storeCustomer(answer);
  stores.currentCustomerStore.updateLastShowGuideViewTime(new Date(0));
  stores.currentCustomerStore.recordViewableProduct(record);
  stores.appStore.isGuided = true;
  stores.bannerHomeStore.updateBanners('floathover', list);
  stores.bannerHomeStore.updateaTopActivity({ banners: list });
  stores.brandHomeStore.banners = list;
  stores.occasionStore.updateOccasion({ data: { banner_group: null } });
  stores.collectionsStore.updateCollections(list);
  stores.collectionsStore.updateRecallCollections(record);
  stores.lookBookStore.lookbooks = list;
  stores.collectionsNewArrivalStore.newProducts = list;
  stores.collectionsHotStore.collections = list;
  stores.recommendStore.updateProducts(list);
  stores.recommendStore.updatePresonalRecommend(answered({ items: list } as never));
  stores.guideStore.productGuideShowed = true;
  stores.guideStore.closetGuideCountInProductDetail = 2;
  stores.toteCartStore.updateToteCart(record);
  stores.copyWritingStore.setCopywriting({ searching_feature: true, subscription_intro_url: '/a' });
  stores.searchStore.searchHistory = ['连衣裙'];
  stores.salesmanStore.updateWithdrawal('林', 'lin@pay.test');
  stores.recommendServiceStore.updateRecommendServiceBanner(record);
  stores.productsClothingStore.filters.in_stock_in_sizes = ['M'];
  stores.daqStore.newRegisterProducts = list;
  stores.faqStore.setFaqData({ questionsCategory: [], questionsData: {} }, 3);

  // These three stores have no entry in `MEMBERS`, so a document that one of them saved would make
  // the first test fail.
  stores.productsOccasionStore.updateData([record, record, record, record], 'clothing_list_top');
  stores.customerPhotosStore.homeCustomerPhotos = list;
  stores.popupsStore.updatePopups(list);
  // Lets the saves finish, so a restart that follows finds them on the device.
  await settle();
}

// The maps are emptied before `start`, because the stores read them as soon as they are made.
beforeEach(async () => {
  mockStorage.clear();
  mockKeychain.clear();
  await signInAndBrowse(await start());
});

// Names are sorted on both sides, so their order is free, but a document or member too many fails
// just like one too few. The cookie's value is searched for in the raw text, which finds it at any
// depth.
test('the device holds exactly these documents, and the session only in the keychain', () => {
  const stored = Object.entries(documents()).map(([key, saved]) => [
    key,
    Object.keys(saved).sort(),
  ]);
  const expected = Object.entries(MEMBERS).map(([key, names]) => [key, names.split(/\s+/).sort()]);
  expect(Object.fromEntries(stored)).toEqual(Object.fromEntries(expected));
  expect([...mockStorage.values()].join()).not.toContain('s3cret');
  expect([...mockKeychain.values()]).toEqual(['s3cret']);
});

test('a restart brings back what was saved, and changes no document', async () => {
  const before = documents();
  const stores = await start();
  // `subscription_intro_url` was set before the restart but isn't among the saved members, so it
  // is null again, while `searching_feature` returns. The cookie comes back with a null value, as
  // the documents don't hold the session.
  expect(stores).toMatchObject({
    currentCustomerStore: { ...before.currentCustomer, cookie: { ...cookie, value: null } },
    bannerHomeStore: before.banners,
    // Not the built-in tiles.
    occasionStore: { banners: [] },
    guideStore: before.guide,
    copyWritingStore: { searching_feature: true, subscription_intro_url: null },
    searchStore: { searchHistory: ['连衣裙'] },
    faqStore: { faqVersion: 3 },
    productsOccasionStore: { clothingListTopBanner: null },
  });
  expect(documents()).toEqual(before);
});

// The restart comes first so that what has to disappear was loaded from the device, not just left
// in memory by the sign-in.
test('a sign-out after a restart takes her from the device', async () => {
  await start();
  require('./customer/forgetCustomer').forgetCustomer();
  await settle();
  const left = documents();
  expect(left.currentCustomer).toMatchObject({ id: null, nickname: null, cookie: null });
  expect([left.toteCart.toteCart, left.searchStore.searchHistory]).toEqual([null, []]);
  expect(mockKeychain.size).toBe(0);
});

// In the first row no sign-in has begun, so customer 7 keeps what is still unread: once loaded,
// her book holds 长安街1号, and the server's 长安街2号 isn't merged into it. In the second row a sign-in
// is under way and the stored id unknown, so `storeCustomer` forgets the earlier customer first;
// the name stays null and the book holds only 长安街2号.
test.each([
  ['who is still signed in finds all that is hers', false, '7', '林', '长安街1号'],
  ['another who signs in finds nothing', true, '8', null, '长安街2号'],
])('where the device can be read only later, %s', async (_, signsIn, id, name, address) => {
  // Set before `start`, so that the first attempt to load each store fails.
  mockStorage.set('busy', '');
  const { currentCustomerStore, salesmanStore } = await start();
  const { answered } = require('@/testing/answered') as typeof import('@/testing/answered');
  if (signsIn) require('./customer/session').session.begin();
  const me = answerWith({ id, shipping_address: { address_1: '长安街2号' } });
  require('./customer/storeCustomer').storeCustomer(answered({ me }));
  mockStorage.delete('busy');
  const { loadStore } = require('./persist') as typeof import('./persist');
  // Loads again what failed at the start. The id must remain that of the answer: in the second row
  // the document read now must not bring 7 back over 8.
  await Promise.all([currentCustomerStore, salesmanStore].map(loadStore));
  expect(currentCustomerStore.id).toBe(id);
  expect(salesmanStore.withdrawalName).toBe(name);
  expect(currentCustomerStore.localShippingAddresses).toMatchObject([{ address_1: address }]);
});
