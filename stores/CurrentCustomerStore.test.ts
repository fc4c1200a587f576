/*
 * Tests the customer store through its public methods: updates, sign-out, the session cookie copy
 * and the season options. Each test gets a new customer, but its effects are read from the shared
 * root stores and from the calls that `standIns` recorded. The cookie jar is spied on, so a test
 * decides what it answers and when.
 */
import { intercept } from 'mobx';
import { cookieJar } from '../common/platform/cookieJar';
import { keyValueStorage } from '../common/platform/keyValueStorage';
import { standIns } from '../common/platform/standIns';
import { newCookieRecord, SESSION_COOKIE } from './CookieRecord';
import type { CurrentCustomerStore } from './CurrentCustomerStore';
import { DEFAULT_GRETTINGS } from './customer/greetings';
import { visitorTags } from './customer/visitorTags';
import { rootStores } from './index';
import { bindStore } from './persist';
import type { Me } from './records';

/**
 * Shared between the tests and not replaced in `beforeEach`, so a test sets the values that it
 * relies on.
 */
const { citiesStore, productsClothingStore, salesmanStore, userPersonaStore } = rootStores;

/**
 * `members` replace whole top-level entries: a `subscription` given here loses `totes_left` and
 * `greetings` unless it repeats them.
 */
const answer = (members: object = {}) =>
  ({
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
  }) as Me;

const jarWith = (value: string) => ({ [SESSION_COOKIE]: { name: SESSION_COOKIE, value } });
/**
 * A timer fires after the pending promise callbacks, so chains of resolved promises have run by
 * then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const callsOf = (sdk: string) =>
  standIns.calls.filter((call) => call.sdk === sdk).map(({ method, args }) => [method, ...args]);
/**
 * `CurrentCustomerStore` is imported as a type only, so the class itself is taken from the root
 * store's instance.
 */
const newCustomer = () =>
  new (rootStores.currentCustomerStore.constructor as typeof CurrentCustomerStore)();

const readJar = jest.spyOn(cookieJar, 'read');
const clearJar = jest.spyOn(cookieJar, 'clear');
const restoreJar = jest.spyOn(cookieJar, 'restore');
let customer: CurrentCustomerStore;

// `mockReset` also removes what an earlier test made the spy answer; the jar then starts empty.
beforeEach(() => {
  customer = newCustomer();
  standIns.reset();
  readJar.mockReset().mockResolvedValue({});
  clearJar.mockReset().mockResolvedValue();
});

describe('updateCurrentCustomer', () => {
  test('signs her in, and the next start shows her as she was', async () => {
    readJar.mockResolvedValue(jarWith('secret'));
    await bindStore('currentCustomer', customer);
    customer.updateCurrentCustomer(answer());
    await settle();
    expect(citiesStore.currentCityname).toBe('上海市');
    expect(callsOf('analytics')).toContainEqual(['login', '7']);

    // A new instance bound under the same key gets her from storage alone, without an answer from
    // the server.
    const restarted = newCustomer();
    await bindStore('currentCustomer', restarted);
    expect(restarted).toMatchObject({
      id: '7',
      nickname: 'Lin',
      isValidSubscriber: true,
      greetings: [{ content: '早' }],
      localShippingAddresses: [{ address_1: '长安街1号', isSelected: true }],
      cookie: { value: 'secret', version: '1' },
    });
    // Otherwise the saved customer would outlive this test.
    await keyValueStorage.removeItem('currentCustomer');
  });

  test('whoever watches the id already sees her subscription and name', () => {
    const seen = jest.fn();
    // `intercept` runs before the id is written, so what it sees must have been set earlier in the
    // update. The single entry in `seen` also shows that the id is assigned once.
    intercept(customer, 'id', (change) => {
      seen(customer.isSubscriber, customer.nickname);
      return change;
    });
    customer.updateCurrentCustomer(answer());
    expect(seen.mock.calls).toEqual([[true, 'Lin']]);
  });

  test('a later answer is laid over the first and leaves the push alias alone', () => {
    customer.updateCurrentCustomer(answer());
    customer.updateCurrentCustomer(
      answer({
        subscription: { id: '1', billing_date: 'N/A' },
        style: { inseam: 70 },
        active_referral_program: null,
      }),
    );
    // Members that the second answer lacks survive, such as `totes_left`, and so does the referral
    // amount despite a null program. Greetings are the exception and fall back to the defaults.
    expect(customer).toMatchObject({
      subscription: { totes_left: 2, billing_date: 'N/A' },
      isExpiredSubscriber: true,
      style: { weight: 50, inseam: 70 },
      referralSenderAmount: 100,
      greetings: DEFAULT_GRETTINGS,
    });
    // Two updates, yet one `setAlias`: the second update adds no push call.
    expect(callsOf('push')).toEqual([
      ['setAlias', { sequence: 7, alias: '7' }],
      ['deleteTags', { sequence: 8 }],
    ]);

    // A null subscription clears the old one, whereas a partial one is merged.
    customer.updateCurrentCustomer(answer({ subscription: null }));
    expect(customer).toMatchObject({ subscription: null, isSubscriber: false });
  });
});

// The actions are wrapped in functions because this table is built before `beforeEach` creates
// `customer`. Without the flag, the portrait '3' of the answer replaces 'own', or a sign-out
// removes it, and the answers go too.
test.each<[string, () => void, string | undefined, boolean]>([
  ['an update', () => customer.updateCurrentCustomer(answer()), '3', false],
  ['an update that keeps it', () => customer.updateCurrentCustomer(answer(), true), 'own', true],
  ['a sign-out', () => customer.signOut(), undefined, false],
  ['a sign-out that keeps it', () => customer.signOut(true), 'own', true],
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
    customer.updateCurrentCustomer(answer());
    customer.saveCookie(jarWith('secret'));
    Object.assign(customer, { viewableProductIds: ['1'], loginModalAction });
    salesmanStore.updateSalesman({ balance: 5 } as never);
    // Forgets the calls of the sign-in, so the lists below hold those of the sign-out alone.
    standIns.reset();

    customer.signOut();
    expect({ ...customer }).toMatchObject({
      id: null,
      telephone: null,
      subscription: null,
      isSubscriber: false,
      cookie: null,
      shippingAddress: null,
      localShippingAddresses: [],
      viewableProductIds: [],
      hasTopic: true,
      signOutCount: 1,
    });
    // The login action is no data of hers and has to survive, as the very same function.
    expect(customer.loginModalAction).toBe(loginModalAction);
    expect([salesmanStore.salesman, citiesStore.currentCityname]).toEqual([null, null]);
    expect(clearJar).toHaveBeenCalled();
    expect(callsOf('analytics')).toEqual([['logout']]);
    expect(callsOf('push')).toEqual([
      ['deleteAlias', { sequence: 9 }],
      ['addTags', { sequence: 4, tags: visitorTags() }],
    ]);
  });

  // A subscriber's sizes are dropped at sign-out, but a visitor's own choice stays.
  test.each([
    [true, []],
    [false, ['M']],
  ])('subscriber %s: the size filter is %j afterwards', (isSubscriber, sizes) => {
    productsClothingStore.filters.in_stock_in_sizes = ['M'];
    customer.isSubscriber = isSubscriber;
    customer.signOut();
    expect(productsClothingStore.filters.in_stock_in_sizes).toEqual(sizes);
  });
});

describe('the cookie copy', () => {
  // A new value replaces the whole copy, so the path becomes null. An equal value returns early
  // and keeps '/', and an empty or failing jar changes nothing.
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

  // `getCookies` notes `signOutCount` before it reads. The sign-out raises it from 0 to 1, so the
  // late answer no longer matches and is dropped.
  test('a read that began before the sign-out brings no session back', async () => {
    readJar.mockResolvedValue(jarWith('old'));
    customer.getCookies();
    customer.signOut();
    await settle();
    expect(customer.cookie).toBeNull();
  });

  test('nor does one that begins while the jar is still being cleared', async () => {
    readJar.mockResolvedValue(jarWith('old'));
    // The jar still answers 'old' until the clearing ends. The count can't help here, as this read
    // starts after it went up; the read has to wait for the clearing.
    clearJar.mockImplementation(() => settle().then(() => void readJar.mockResolvedValue({})));
    customer.signOut();
    customer.getCookies();
    // The first wait lets the clearing finish, the second lets the delayed read arrive.
    await settle();
    await settle();
    // Without this check the test would also pass if no read took place.
    expect(readJar).toHaveBeenCalled();
    expect(customer.cookie).toBeNull();
  });

  // In the last case the jar would accept, but `setCookie` fails before asking it, because the
  // copy has no value.
  test.each<[string, string | null, () => Promise<boolean>, string]>([
    ['taken by the jar', 'secret', async () => true, 'success'],
    ['refused', 'secret', async () => false, 'failure'],
    ['failing', 'secret', () => Promise.reject(new Error('jar')), 'failure'],
    ['without a value', null, async () => true, 'failure'],
  ])('put back, %s', async (_, value, restore, outcome) => {
    customer.cookie = newCookieRecord({ value });
    restoreJar.mockImplementation(restore);
    const ended = new Promise((end) =>
      customer.setCookie(
        () => end('success'),
        () => end('failure'),
      ),
    );
    expect(await ended).toBe(outcome);
  });
});

// The store reverses a copy, so ['a', 'b'] becomes ['b', 'a'] and the answer's own array keeps its
// order.
test('the season options are stored in reverse, and a missing switch empties them', () => {
  customer.updateSeasonSortSwitch({ options: ['a', 'b'], selected_option: 'a' }, { option: 'b' });
  expect(customer.season_sort_switch).toEqual({ options: ['b', 'a'], selected_option: 'a' });
  customer.updateSeasonSortSwitch(null, null);
  expect([customer.season_sort_switch.options, customer.season_change_prompt]).toEqual([[], null]);
});
