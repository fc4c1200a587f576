import { connectivity } from '@/platform/device/connectivity';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { CustomerRecord } from '@/stores/customer/CustomerRecord';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import type { Me } from '@/stores/records';
import { settle } from '@/testing/fakeService';
import { startAfterAgreement } from '../signIn/startAfterAgreement';
import { AnalyticsTracker } from './AnalyticsTracker';
import { DOWNLOAD_CHANNEL } from './downloadChannel';
import { onClickJoinMember } from './onClickJoinMember';
import { sentEvents } from './sentEvents';

// The clock and the timers move only when a test advances them. `setImmediate` stays real, so code
// that waits on it still goes on.
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

const { appStore, currentCustomerStore } = rootStores;
const methods = () => standIns.calls.map(({ method }) => method);
/**
 * Gives the arguments of the first such call since the last reset, or undefined if there was none.
 */
const argsOf = (method: string) => standIns.calls.find((call) => call.method === method)?.args;

beforeEach(() => {
  // Assigning into the store keeps the object that other modules hold, while its fields go back to
  // those of a fresh record.
  Object.assign(currentCustomerStore, new CustomerRecord());
  standIns.reset();
});

test('reserved names get an underscore, at the top level only and in a copy', () => {
  const attributes = { id: 5, title: 'x', nested: { city: '深圳' } };
  AnalyticsTracker.onEvent({ id: 'event', attributes, flush: true });
  AnalyticsTracker.profileIncrement('time');
  AnalyticsTracker.profileSet({ city: '深圳' });

  // The event's name, the counter and the profile field are renamed like the attributes, while
  // `title` and the nested `city` stay as they are. The exact list also fixes the order:
  // registration before the event, flush after it.
  expect(standIns.calls.map(({ method, args }) => [method, ...args])).toEqual([
    ['registerSuperProperties', expect.anything()],
    ['track', '_event', { _id: 5, title: 'x', nested: { city: '深圳' } }],
    ['flush'],
    ['profileIncrement', '_time', 1],
    ['profileSet', { _city: '深圳' }],
  ]);
  expect(attributes.id).toBe(5);
});

const subscription = { subscription_type: { id: '3', display_name_v2: '月卡会员' } };
const member = { id: '7', isSubscriber: true, isValidSubscriber: true, subscription };

// Without an id she counts as not logged in, and with only an id as no member; both have the text
// 'null' as value. The last three rows share plan 3 and differ in name alone: an invalid
// subscription gives 过期会员, a trial promo code 试用会员.
test.each([
  ['未登入', 'null', {}],
  ['非会员', 'null', { id: '7' }],
  ['月卡会员', '3', member],
  ['过期会员', '3', { ...member, isValidSubscriber: false }],
  [
    '试用会员',
    '3',
    { ...member, subscription: { ...subscription, promo_code: 'AZGY_SHPW_BNMG_28' } },
  ],
])('events carry the status %s', (current_subtype_name, current_subtype_value, customer) => {
  Object.assign(currentCustomerStore, customer);
  AnalyticsTracker.onEvent({ id: 'tap' });
  expect(argsOf('registerSuperProperties')).toMatchObject([
    { current_subtype_name, current_subtype_value, locked_tote_count: 0 },
  ]);
});

test('a list of events is spread out, after one registration', () => {
  // An empty list must not even register the properties, or the next check would find a second
  // registration.
  AnalyticsTracker.onEvents([]);
  AnalyticsTracker.onEvents([{ id: 'a' }, { id: 'b', flush: true }, { id: 'c' }]);
  expect(methods()).toEqual(['registerSuperProperties', 'track']);
  // The first event went out at once. After 199 ms the second has followed with its flush, and the
  // third comes only with the 200th.
  jest.advanceTimersByTime(199);
  expect(methods().slice(2)).toEqual(['track', 'flush']);
  jest.advanceTimersByTime(1);
  expect(sentEvents().map(([id]) => id)).toEqual(['a', 'b', 'c']);
});

test('leaving a product reports the stay, under the name of its page', () => {
  AnalyticsTracker.onPageStart('Details', '5');
  expect(argsOf('trackViewScreen')).toEqual(['Details', { screen_name: 'Details', remind: '5' }]);
  // The 75.9 seconds must be reported as 75: the stay is cut to whole seconds, not rounded.
  jest.advanceTimersByTime(75_900);
  // Drops the calls made on opening the product, so that the registration found below is the one
  // for the stay.
  standIns.reset();

  AnalyticsTracker.onPageStart('Home');
  AnalyticsTracker.onPageStart('Totes');
  expect(sentEvents()).toEqual([['details_stay', { times: 75 }]]);
  // Home is already opening, but the stay belongs to the page she leaves, so the event must be
  // registered under the old name.
  expect(argsOf('registerSuperProperties')).toMatchObject([{ screen_name: 'Details' }]);
});

const webPage = { name: 'WebPage', params: { uri: '/sale' } };

test.each([
  ['a web page', false, webPage, true, [{ screen_name: 'WebPage', remind: '/sale' }]],
  ['a route', false, webPage, false, [{ screen_name: 'WebPage' }]],
  ['a navigation handle', false, { navigate() {} }, true, [{}]],
  ['a subscriber', true, webPage, true, []],
])('the join click of %s', (_, isSubscriber, source, isFromWebPage, expected) => {
  currentCustomerStore.isSubscriber = isSubscriber;
  onClickJoinMember(source, isFromWebPage);
  // A strict comparison is needed here, as `toEqual` would accept `remind: undefined` where the
  // key has to be absent. For a subscriber the list is empty: no event at all.
  expect(sentEvents()).toStrictEqual(expected.map((sent) => ['member_join_click', sent]));
});

describe('the profile', () => {
  const customer = {
    id: '7',
    registered_at: '2024-03-15T00:05:00.000Z',
    shipping_address: { city: '深圳市' },
    style: { marital_status: '已婚', top_size: 4 },
    customer_onboarding_attributes: [
      { name: '上班通勤', value: '1' },
      { name: '通勤', value: '2' },
      { name: '露营', value: '3' },
    ],
  } as unknown as Me;

  test('is set from her record, even while she has no number to be logged in with', async () => {
    AnalyticsTracker.bindSensors(customer);
    await settle();
    expect(methods()).not.toContain('login');

    const [profile] = argsOf('profileSet') ?? [];
    // 00:05 UTC becomes 08:05, the time in China. Of the names 上班通勤 and 通勤 only the exact one may
    // fill `occasion_tong_qin`, hence '2' and not '1'. What her record lacks gets an empty value
    // of its type, as with `occupation` and `weight`.
    expect(profile).toMatchObject({
      new_sign_up_time: '2024-03-15 08:05:00',
      subscriptionType: '非会员',
      past_due: '非会员',
      shipping_address_city: '深圳市',
      marriage: '已婚',
      top_size: 4,
      occupation: '',
      mom: false,
      weight: 0,
      notification_status: true,
      occasion_tong_qin: '2',
    });
    // `toMatchObject` ignores additional keys, so the ones that must be left out need checks of
    // their own.
    expect(profile).not.toHaveProperty('first_subscribed_at');
    expect(profile).not.toHaveProperty('shipping_address_state');
  });

  // Both cases strike while the profile waits for the shell. The sign-out sits in a microtask, so
  // it runs after the synchronous part of `bindSensors`, not before it.
  test.each([
    ['the shell fails', () => standIns.failNext('RNMivoraIntent', 'isAllowReceiveNotification')],
    ['she signs out meanwhile', () => Promise.resolve().then(() => forgetCustomer())],
  ])('is not set when %s', async (_, arrange) => {
    arrange();
    AnalyticsTracker.bindSensors(customer);
    await settle();
    expect(methods()).not.toContain('profileSet');
  });
});

test('the agreement starts the SDKs once, and the installation waits for the channel', async () => {
  jest.spyOn(connectivity, 'watch').mockReturnValue(() => {});
  standIns.setSwitch('weChatInstalled', true);
  standIns.answerNext('RNMivoraIntent', 'getChannel', 'huawei');
  startAfterAgreement();
  startAfterAgreement();

  // Nothing has been awaited yet, so the channel still has its default, and the list shows that it
  // was asked for but no installation was tracked.
  expect(DOWNLOAD_CHANNEL).toBe('mivora');
  expect(methods()).toEqual([
    'init',
    'getChannel',
    'initWithoutUpgrade',
    'initSDK',
    'getAnonymousId',
    'registerApp',
    'isInstalled',
  ]);
  await settle();
  // The import is a live binding: the same name now gives the value that its module has set since.
  expect(DOWNLOAD_CHANNEL).toBe('huawei');
  expect(argsOf('trackInstallation')).toEqual(['AppInstall', { down_load_channel: 'huawei' }]);
  expect(argsOf('setUserId')).toEqual(['browser-visitor']);
  expect(appStore).toMatchObject({
    anonymousId: 'browser-visitor',
    inApplication: { WeChat: true },
  });
});
