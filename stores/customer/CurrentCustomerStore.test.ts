/*
 * Runs the customer store together with `storeCustomer` and `forgetCustomer`, which sign her in
 * and out, and checks what then stands in her record, in the neighbouring stores and in the calls
 * to the device. SDK calls are recorded by `standIns` and read back with `callsOf`, while spies
 * answer for the cookie jar. The tests share the stores of `rootStores`, so each begins with a
 * sign-out, after which the recordings are wiped. Work that a call leaves running is waited for
 * with `settle`.
 */
import { autorun } from 'mobx';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { cookieJar } from '@/platform/device/cookieJar';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { standIns } from '@/platform/sdk/standIns';
import { answered } from '@/testing/answered';
import { rootStores } from '../index';
import { loadStore } from '../persist';
import type { Me } from '../records';
import { reporter } from '../reporter';
import { newCookieRecord, SESSION_COOKIE } from './CookieRecord';
import type { CurrentCustomerStore } from './CurrentCustomerStore';
import { forgetCustomer } from './forgetCustomer';
import { DEFAULT_GRETTINGS } from './greetings';
import { newShippingAddressRecord } from './ShippingAddressRecord';
import { storeCustomer } from './storeCustomer';
import { visitorTags } from './visitorTags';

const {
  appStore,
  citiesStore,
  currentCustomerStore: customer,
  salesmanStore,
  userPersonaStore,
} = rootStores;

// Puts the tracker's methods on the reporter, so that what the stores report reaches the analytics
// calls recorded by `standIns`.
Object.assign(reporter, AnalyticsTracker);

/**
 * `members` replace whole members of `me`: a `subscription` given there has no `totes_left` unless
 * it names it again. The billing date lies far ahead, so that the subscription counts as valid.
 */
const answer = (members: object = {}) =>
  answered({
    salesman: null,
    mall_cart: null,
    me: {
      id: '7',
      nickname: 'Lin',
      telephone: '13800000000',
      subscription: {
        id: '1',
        billing_date: '2999-01-01',
        totes_left: 2,
        greetings: [{ id: '5', content: '早' }],
      },
      style: { weight: 50 },
      shipping_address: { address_1: '长安街1号' },
      active_referral_program: { sender_amount: 100 },
      current_weather_city: { name: '上海市' },
      portrait: { id: '3' },
      ...members,
    } as Me,
  });

const jarWith = (value: string) => ({ [SESSION_COOKIE]: { name: SESSION_COOKIE, value } });
/**
 * A timer fires after the promise callbacks already queued, so those have run by then. This needs
 * real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const callsOf = (sdk: string) =>
  standIns.calls.filter((call) => call.sdk === sdk).map(({ method, args }) => [method, ...args]);
/**
 * The class is imported as a type only, so its constructor is taken from the running store. The
 * new instance plays the part of the app's next start.
 */
const newCustomer = () =>
  new (rootStores.currentCustomerStore.constructor as typeof CurrentCustomerStore)();

const readJar = jest.spyOn(cookieJar, 'read');
const clearJar = jest.spyOn(cookieJar, 'clear');
const restoreJar = jest.spyOn(cookieJar, 'restore');

beforeEach(() => {
  // Stands before the resets, because a sign-out itself calls the SDKs and clears the jar.
  forgetCustomer();
  standIns.reset();
  readJar.mockReset().mockResolvedValue({});
  clearJar.mockReset().mockResolvedValue();
});

describe('asking her to sign in', () => {
  afterEach(() => {
    customer.setVerificationCodeModalVisible(false);
    appStore.isPreLoginSuccess = false;
    jest.useRealTimers();
  });

  test('opens the SMS form, reports each change once, and keeps only the latest action', () => {
    const action = () => {};
    customer.setVerificationCodeModalVisible(true, true);
    expect(customer).toMatchObject({ loginModalVisible: true, visibleLocalTelephone: true });
    customer.setLoginModalVisible(true, action);
    expect(customer.visibleLocalTelephone).toBe(false);
    customer.setVerificationCodeModalVisible(false);
    expect(customer.loginModalAction).toBe(action);
    customer.setLoginModalVisible(true);
    expect(customer).toMatchObject({ loginModalVisible: true, loginModalAction: null });

    // Three openings give only two `show_signin` events, because the second found the form open
    // already.
    expect(callsOf('analytics').filter(([method]) => method === 'track')).toEqual(
      ['show_signin', 'dismiss_signin', 'show_signin'].map((event) => [
        'track',
        event,
        { type: '普通登入界面' },
      ]),
    );
  });

  test('starts the one-click sign-in instead where it is ready, three seconds apart', () => {
    jest.useFakeTimers({ now: 0 });
    const starts: number[] = [];
    customer.setOneClickLogin(() => starts.push(Date.now()));
    appStore.isPreLoginSuccess = true;
    // The requests come at 0, 1000, 1500 and 10 000 ms. The first starts at once, the next two
    // share one start at 3000, and the last, long after that, starts at once again.
    for (const pause of [1000, 500, 8500, 4000]) {
      customer.setLoginModalVisible(true);
      jest.advanceTimersByTime(pause);
    }
    expect([starts, customer.loginModalVisible]).toEqual([[0, 3000, 10_000], false]);
  });
});

describe('her record', () => {
  test('signs her in, and the next start shows her as she was', async () => {
    readJar.mockResolvedValue(jarWith('secret'));
    await loadStore(customer);
    storeCustomer(answer());
    await settle();
    expect(citiesStore.currentCityname).toBe('上海市');
    expect(callsOf('analytics')).toContainEqual(['login', '7']);

    // No answer is stored into this instance, so her id and nickname can only come from what was
    // saved. Her shipping address has become a selected entry of the book.
    const restarted = newCustomer();
    await loadStore(restarted);
    expect(restarted).toMatchObject({
      id: '7',
      nickname: 'Lin',
      isValidSubscriber: true,
      greetings: [{ content: '早' }],
      localShippingAddresses: [{ address_1: '长安街1号', isSelected: true }],
      cookie: { value: 'secret', version: '1' },
    });
    await keyValueStorage.removeItem('currentCustomer');
  });

  test('her styling service is the same to every question, so that nothing is redrawn for it', () => {
    const pictures = { invite_v1_url: 'a', opened_v1_url: 'b', completed_v1_url: 'c' };
    const recommend_service_type = { __typename: 'RecommendServiceType', ...pictures };
    storeCustomer(answer({ recommend_service: { state: 'invite', recommend_service_type } }));
    const { recommend_service: known } = customer;
    expect(known).toEqual({ state: 'invite', recommend_service_type: pictures });

    // Neither `recommender` nor `__typename` is kept, so this answer equals the known one. The old
    // object has to stay, since MobX tells a change by identity and an equal copy would run the
    // observers again.
    const more = { ...recommend_service_type, recommender: 'Lin' };
    customer.updateRecommendService({
      state: 'invite',
      recommend_service_type: more,
    } as typeof known);
    expect(customer.recommend_service).toBe(known);
  });

  test('a later answer is laid over the first and leaves the push alias alone', () => {
    storeCustomer(answer());
    // Lacks `totes_left`, `weight` and the greetings: the first two survive from the earlier
    // answer, while the greetings return to the default. The null referral program leaves the
    // amount of 100.
    storeCustomer(
      answer({
        subscription: { id: '1', billing_date: 'N/A' },
        style: { inseam: 70 },
        active_referral_program: null,
      }),
    );
    expect(customer).toMatchObject({
      subscription: { totes_left: 2, billing_date: 'N/A' },
      isExpiredSubscriber: true,
      style: { weight: 50, inseam: 70 },
      referralSenderAmount: 100,
      greetings: DEFAULT_GRETTINGS,
    });
    // There is one alias for two answers, since the second brings the same id.
    expect(callsOf('push')).toEqual([
      ['setAlias', { sequence: 7, alias: '7' }],
      ['deleteTags', { sequence: 8 }],
    ]);

    storeCustomer(answer({ subscription: null }));
    expect(customer).toMatchObject({ subscription: null, isSubscriber: false });
  });
});

// The visitor has a portrait 'own' and some answers. Unless told to keep them, an update puts the
// answer's portrait '3' in place of 'own' and drops the answers; a sign-out leaves neither.
test.each<[string, () => void, string | undefined, boolean]>([
  ['an update', () => storeCustomer(answer()), '3', false],
  ['an update that keeps it', () => storeCustomer(answer(), true), 'own', true],
  ['a sign-out', forgetCustomer, undefined, false],
  ['a sign-out that keeps it', () => forgetCustomer({ keepsPersona: true }), 'own', true],
])("a visitor's persona after %s", (_, act, portraitId, hasAnswers) => {
  userPersonaStore.updatePortrait({ id: 'own', name: null, experiments: null });
  userPersonaStore.updatePortraitAnswers({ userAge: { portrait_question_id: 1 } });
  act();
  expect(userPersonaStore.portrait?.id).toBe(portraitId);
  expect(userPersonaStore.portraitAnswers !== null).toBe(hasAnswers);
});

describe('signOut', () => {
  test('leaves nothing of her, and turns the device into a visitor', () => {
    const loginModalAction = () => {};
    storeCustomer(answer());
    customer.saveCookie(jarWith('secret'));
    Object.assign(customer, { viewableProductIds: ['1'], loginModalAction });
    salesmanStore.updateSalesman(answered({ salesman: { balance: 5 } } as never));
    standIns.reset();

    forgetCustomer();
    expect(customer).toMatchObject({
      id: null,
      telephone: null,
      subscription: null,
      isSubscriber: false,
      cookie: null,
      localShippingAddresses: [],
      viewableProductIds: [],
      hasTopic: true,
    });
    expect(customer.loginModalAction).toBe(loginModalAction);
    expect([salesmanStore.salesman, citiesStore.currentCityname]).toEqual([null, null]);
    expect(clearJar).toHaveBeenCalled();
    expect(callsOf('analytics')).toEqual([['logout']]);
    expect(callsOf('push')).toEqual([
      ['deleteAlias', { sequence: 9 }],
      ['addTags', { sequence: 4, tags: visitorTags() }],
    ]);
  });

  // A second answer for a known id sets no alias, so the sign-out has to undo that memory;
  // otherwise the device would stay without the alias that the sign-out deleted.
  test('the same customer gets her push alias back, and loses the visitor tags again', () => {
    storeCustomer(answer());
    forgetCustomer();
    standIns.reset();
    storeCustomer(answer());
    expect(callsOf('push').filter(([method]) => method !== 'isNotificationEnabled')).toEqual([
      ['setAlias', { sequence: 7, alias: '7' }],
      ['deleteTags', { sequence: 8 }],
    ]);
  });
});

describe('the cookie copy', () => {
  // The path tells the cases apart: the jar's answer has none, so null means a record made anew
  // and '/' means the old copy was left alone. An empty or failing jar must not wipe the copy.
  test.each<[string, () => ReturnType<typeof cookieJar.read>, object]>([
    ['a new session', async () => jarWith('new'), { value: 'new', path: null }],
    ['the same session', async () => jarWith('old'), { value: 'old', path: '/' }],
    ['no session', async () => ({}), { value: 'old' }],
    ['a failure', () => Promise.reject(new Error('jar')), { value: 'old' }],
  ])('after the jar answered %s', async (_, read, copy) => {
    customer.cookie = newCookieRecord({ value: 'old', path: '/' });
    readJar.mockImplementation(read);
    customer.getCookies();
    await settle();
    expect(customer.cookie).toMatchObject(copy);
  });

  test('a read that began before the sign-out brings no session back', async () => {
    readJar.mockResolvedValue(jarWith('old'));
    customer.getCookies();
    forgetCustomer();
    await settle();
    expect(customer.cookie).toBeNull();
  });

  test('nor does one that begins while the jar is still being cleared', async () => {
    readJar.mockResolvedValue(jarWith('old'));
    // The jar goes on answering 'old' until the clearing ends, one timer later; a session read in
    // the meantime must not reach the copy.
    clearJar.mockImplementation(() => settle().then(() => void readJar.mockResolvedValue({})));
    forgetCustomer();
    customer.getCookies();
    await settle();
    await settle();
    expect(readJar).toHaveBeenCalled();
    expect(customer.cookie).toBeNull();
  });

  // The outcome is true only if there is a value and the jar takes it. In the last row the jar
  // would agree, but there is nothing to put back.
  test.each([
    ['taken by the jar', 'secret', true, true],
    ['refused', 'secret', false, false],
    ['without a value', null, true, false],
  ])('put back, %s', async (_, value, isTaken, outcome) => {
    customer.cookie = newCookieRecord({ value });
    restoreJar.mockResolvedValue(isTaken);
    expect(await customer.setCookie()).toBe(outcome);
  });
});

test('the season options are stored in reverse, and a missing switch empties them', () => {
  customer.updateSeasonSortSwitch({ options: ['a', 'b'], selected_option: 'a' }, { option: 'b' });
  expect(customer.season_sort_switch).toEqual({ options: ['b', 'a'], selected_option: 'a' });
  customer.updateSeasonSortSwitch(null, null);
  expect([customer.season_sort_switch.options, customer.season_change_prompt]).toEqual([[], null]);
});

describe('her style', () => {
  const fitFirst = {
    height_inches: 165,
    weight: 50,
    shape: 'Pear',
    waist_size: 66,
    hip_size_inches: 90,
    bust_size_number: 84,
  };
  const complete = { ...fitFirst, shoulder_size: 38, inseam: 72 };

  // A 0 counts as not measured. A bra size stands in for the bust in the recommendation check
  // alone. That check takes no extra measures, so a weight of 51 just entered helps only the two
  // size checks. An extra measure of '' fails both of these, even beside a complete style.
  test.each([
    // case, style, extra measures, enough for a recommendation, for fit-first, complete
    ['all measures', complete, undefined, true, true, true],
    ['no shoulder and inseam', fitFirst, undefined, true, true, false],
    [
      'a bra size for the bust',
      { ...complete, bust_size_number: null, bra_size: 75 },
      {},
      true,
      false,
      false,
    ],
    ['a weight of 0', { ...complete, weight: 0 }, undefined, false, false, false],
    ['the weight just entered', { ...complete, weight: 0 }, { weight: 51 }, false, true, true],
    ['an empty extra measure', complete, { cup_size: '' }, true, false, false],
  ])('%s', (_, style, extra, ...expected) => {
    customer.style = style;
    expect([
      customer.hasStylesForRecommend(),
      customer.hasCompleteSizesForFitFirst(extra),
      customer.hasCompleteSizes(extra),
    ]).toEqual(expected);
  });

  test('an update is merged, redraws who asked about it, and reaches the analytics profile', () => {
    const drawn: boolean[] = [];
    customer.style = { ...complete, weight: null };
    const stop = autorun(() => drawn.push(customer.hasCompleteSizes()));
    // Handed on without its store, as screens do.
    const { updateStyle } = customer;
    updateStyle(answered({ weight: 50, top_size: 'M' }));
    stop();
    expect(drawn).toEqual([false, true]);
    // The profile gets the merged style, not just the update: the waist of 66 was there before,
    // and a measure she lacks goes out as ''.
    expect(callsOf('analytics')).toContainEqual([
      'profileSet',
      expect.objectContaining({ top_size: 'M', waist_size: 66, dress_size: '' }),
    ]);
  });
});

test('a part of the subscription replaces only itself, and nothing where the service knows none', () => {
  const subscription_type = { id: '2' } as never;
  const fast_shipping = { fast_shipping: true };
  customer.updateSubscriptionParts(answered({ subscription: null }));
  expect(customer.subscription).toBeNull();

  customer.updateSubscriptionParts(answered({ subscription: { fast_shipping } }));
  // The nulls change nothing: `fast_shipping` keeps its value and `contract_display` isn't added.
  const parts = { subscription_type, fast_shipping: null, contract_display: null };
  customer.updateSubscriptionParts(answered({ subscription: parts }));
  expect(customer.subscription).toEqual({ fast_shipping, subscription_type });
});

test('the browsing history holds her last 300 products, each once', () => {
  customer.recordViewableProduct({ id: 'as a visitor' });
  expect(customer.viewableProductIds).toEqual([]);

  customer.id = '7';
  // These are 301 products, so the oldest, 0, falls out. Seeing 299 again moves it to the front,
  // which gives 299, 300, 298 and so on down to 1. A product without an id is passed over.
  for (let id = 0; id <= 300; id++) customer.recordViewableProduct({ id: String(id) });
  customer.recordViewableProduct({ id: '299' });
  customer.recordViewableProduct({});
  const ids = customer.viewableProductIds;
  expect([ids.length, ...ids.slice(0, 3), ids.at(-1)]).toEqual([300, '299', '300', '298', '1']);
});

describe('the address book "A B* C", with a star for the selected entry', () => {
  const entry = (text: string) => ({ address_1: text[0], isSelected: text.endsWith('*') });
  const marked = (place: number) => customer.localShippingAddresses[place]?.mark ?? '';
  // With a place, it edits the entry whose mark stands there now; without one, it sends no mark
  // and the entry is added.
  const put = (text: string, place?: number) =>
    customer.putShippingAddress({
      ...entry(text),
      ...(place !== undefined && { mark: marked(place) }),
    });

  // In the first row the address A vanishes, because the entry handed over has only a mark and
  // replaces the old one whole. Deleting the selected entry selects no other.
  test.each<[string, () => void, string]>([
    ['selecting another', () => customer.selectShippingAddress({ mark: marked(0) }), '* B C'],
    ['editing another', () => put('N', 2), 'A B* N'],
    ['adding a selected one', () => put('N*'), 'A B C N*'],
    ['adding a plain one', () => put('N'), 'A B* C N'],
    ['deleting it', () => customer.deleteShippingAddress(marked(1)), 'A C'],
    [
      'editing one whose place has changed',
      () => {
        // Read before the deletion: C moves from place 2 to place 1, but its mark still finds it.
        const mark = marked(2);
        customer.deleteShippingAddress(marked(0));
        customer.putShippingAddress({ ...entry('N'), mark });
      },
      'B* N',
    ],
  ])('after %s', (_, act, book) => {
    customer.localShippingAddresses = ['A', 'B*', 'C'].map(entry);
    act();
    const entries = customer.localShippingAddresses;
    expect(
      entries.map((each) => (each.address_1 ?? '') + (each.isSelected ? '*' : '')).join(' '),
    ).toBe(book);
    // The entries were assigned without marks, yet each must have its own, as editing and deleting
    // find them by it.
    expect(new Set(entries.map(({ mark }) => mark)).size).toBe(entries.length);
  });
});

test('her addresses wait for her through an expiry, but not through a sign-out', () => {
  const streets = () => customer.localShippingAddresses.map(({ address_1 }) => address_1);
  const visits: unknown[] = [];
  const visit = (id: string) => {
    // The answer has no address, so the book shows only what she entered herself.
    storeCustomer(answer({ id, shipping_address: null }));
    visits.push([id, streets()]);
  };
  visit('7');
  customer.putShippingAddress({ address_1: '海棠路' });
  // An expiry, unlike the plain sign-out further down, lays her addresses by for her id: customer
  // 8 doesn't see them, and 7 finds them again.
  forgetCustomer({ isExpired: true });
  visit('8');
  // Her session has ended in turn, and the first comes back.
  visit('7');
  forgetCustomer();
  visit('7');
  expect(visits).toEqual([
    ['7', []],
    ['8', []],
    ['7', ['海棠路']],
    ['7', []],
  ]);
});

test('when she moves to another city, her old home leaves the book', () => {
  const home = { ...newShippingAddressRecord(), city: '深圳市', address_1: '海棠路' };
  customer.updateShippingAddress(home);
  customer.localShippingAddresses = [home, { ...home, address_1: '办公室' }];
  // Another city counts as a move: the entry equal to the old home goes, the other entry in that
  // city stays, and the new home, whose address is empty, adds none.
  customer.updateShippingAddress({ ...home, city: '福州市', address_1: '' });
  expect(customer.localShippingAddresses.map(({ address_1 }) => address_1)).toEqual(['办公室']);
});
