// What becomes of her session, whatever the order in which things happen.
import { SERVICE_TYPES } from '@/api';
import { connectGateway } from '@/api/connectGateway';
import { cookieJar } from '@/platform/device/cookieJar';
import { rootStores } from '@/stores';
import { newCookieRecord } from '@/stores/customer/CookieRecord';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { answered } from '@/testing/answered';
import { fakeService, settle } from '@/testing/fakeService';
import { fromOutside } from '../links/fromOutside';
import type { AppNavigation } from '../navigation/AppNavigation';
import { navigationRef } from '../navigation/navigationRef';
import { ask } from '../requests/ask';
import { giveUpSignIn } from './giveUpSignIn';
import { renewSession } from './renewSession';
import { telephoneSignIn } from './telephoneSignIn';

const { currentCustomerStore: customer } = rootStores;
const CART = 'mall_cart';
const ADDRESS = { mark: 'home', address_1: '长安街1号' } as never;
/**
 * A null id gives `me: null`, an answer that names nobody; 'A' gives `me: { id: 'A' }`.
 */
const record = (id: string | null) => ({ me: id && { id }, salesman: null, mall_cart: null });

let service: ReturnType<typeof fakeService>;
/**
 * The latest request of that operation, unless an index says otherwise. It may be undefined, hence
 * the `?.` where it is answered.
 */
const asked = (operation: string, index = -1) => service.sent(operation).at(index);

/** The service accepts her code, and says who she is when `nameHer` runs. */
async function enterCode() {
  telephoneSignIn({ telephone: '13800000000', verificationCode: '1234' });
  await (await service.request()).answer({ id: 1 });
  // Taken now, not when the name is given: another sign-in may have sent its own `me` by then, and
  // this answer must reach the older request.
  const request = asked('me');
  return (id: string | null) => request?.answer({ data: record(id) });
}

const signIn = async (id: string) => (await enterCode())(id);

/** A question of hers comes back empty, and so does who she is. Its outcome goes to `heard`. */
async function expire() {
  // Not awaited: the question can stay open until she renews her session, and waiting for it here
  // would hang the steps.
  ask(SERVICE_TYPES.mall.MALL_CART, {}).then(
    () => heard.push('answered'),
    () => heard.push('dropped'),
  );
  await settle();
  await asked(CART)?.answer({ data: { mall_cart: null } });
  await asked('who')?.answer({ data: { me: null } });
}
let heard: string[];

beforeEach(async () => {
  service = fakeService();
  connectGateway({ ...rootStores, session, renewSession });
  // Clears what the preceding test left in the shared stores, so that each test begins with A
  // signed in and one address of hers.
  forgetCustomer();
  customer.setVerificationCodeModalVisible(false);
  await signIn('A');
  customer.localShippingAddresses = [ADDRESS];
  heard = [];
});

type Steps = () => unknown;
/**
 * With the session ended, customer 'A' and the form open, this reads 'ended A, asked'.
 */
const look = () =>
  `${session.state} ${session.customerId}${customer.loginModalVisible ? ', asked' : ''}`;

// The last column tells whether `session.person` survives the steps: it does while the session is
// still A's, be it ended, leaving or renewed, and changes once she becomes a visitor or another
// signs in.
test.each<[string, Steps, string, 'same' | 'other']>([
  ['her session ends', expire, 'ended A, asked', 'same'],
  [
    'a notification opens a screen under the form',
    async () => [await expire(), fromOutside({} as AppNavigation)],
    'ended A, asked',
    'same',
  ],
  ['she renews it', async () => [await expire(), await signIn('A')], 'current A', 'same'],
  ['she closes the form', async () => [await expire(), giveUpSignIn()], 'visitor null', 'other'],
  ['another signs in', async () => [await expire(), await signIn('B')], 'current B', 'other'],
  [
    'she closes the form, and another signs in',
    async () => [await expire(), giveUpSignIn(), await signIn('B')],
    'current B',
    'other',
  ],
  [
    'she signs out, and the service forgets her first',
    async () => [session.leave(), await expire()],
    'leaving A',
    'same',
  ],
  [
    'her first sign-in hangs, and she takes her other number',
    async () => {
      // Drops the A of `beforeEach`, so that this is a first sign-in and no renewal. Her name
      // arrives after B's and must not displace B.
      forgetCustomer();
      const nameHer = await enterCode();
      giveUpSignIn();
      await signIn('B');
      await nameHer('A');
    },
    'current B',
    'other',
  ],
  [
    'her renewal hangs, and she closes the form',
    async () => {
      await expire();
      // Unlike the case where she merely closes the form, the service has accepted her code before
      // she does. The late name is A's own, so the session becomes current again.
      const nameHer = await enterCode();
      giveUpSignIn();
      await nameHer('A');
    },
    'current A',
    'same',
  ],
  [
    'the new session names nobody',
    async () => [await expire(), (await enterCode())(null), await settle()],
    'ended A, asked',
    'same',
  ],
])('%s', async (_, act, end, person) => {
  const { person: before } = session;
  await act();
  await settle();
  expect(look()).toBe(end);
  expect(session.person === before ? 'same' : 'other').toBe(person);
});

test('what she asked in an ended session is asked again once she has renewed it', async () => {
  await expire();
  await signIn('A');
  await settle();
  // Still open after the renewal: the empty answer was not passed on, and the repeated request
  // waits for its own.
  expect(heard).toEqual([]);
  await asked(CART)?.answer({ data: { mall_cart: {} } });
  expect(heard).toEqual(['answered']);
});

test('an answer or a check that left before a sign-in says nothing about it', async () => {
  const late = ask(SERVICE_TYPES.mall.MALL_CART, {});
  await settle();
  // Held on to, because `expire` sends a cart request of its own, and `asked` would then give that
  // one.
  const [early] = service.sent(CART).slice(-1);
  await expire();
  await signIn('A');
  await early?.answer({ data: { mall_cart: null } });
  expect(look()).toBe('current A');
  for (const request of service.sent(CART)) await request.answer({ data: { mall_cart: {} } });
  expect(await late).toEqual({ mall_cart: {} });
});

const TOTES = { name: 'Totes', params: { isFromNotification: true } };

// Depth and front route decide: one route without `isFromNotification` makes her a visitor, while
// a second route or that parameter keeps the ended session and shows the form.
test.each([
  ['nothing is open', 1, { name: 'Totes' }, 'visitor null'],
  ['a push has opened a screen', 2, { name: 'ToteReturn' }, 'ended A, asked'],
  ['a push has opened a tab', 1, TOTES, 'ended A, asked'],
])('a session that had ended before the start, when %s', async (_, depth, front, end) => {
  const { person } = session;
  session.restore('A');
  navigationRef.current = {
    isReady: () => true,
    getRootState: () => ({ routes: Array(depth).fill(front) }),
    getCurrentRoute: () => front,
  } as never;
  await expire();
  // Neither outcome counts as a change of person; B's sign-in then raises the number.
  expect([look(), session.person]).toEqual([end, person]);
  await signIn('B');
  expect(session.person).toBeGreaterThan(person);
});

test('a cookie that the jar has lost is put back, and she notices nothing', async () => {
  customer.cookie = newCookieRecord({ value: 'secret' });
  // The mock reports the cookie as put back, so `who` is asked a second time, and the answer below
  // names A.
  jest.spyOn(cookieJar, 'restore').mockResolvedValueOnce(true);
  await expire();
  await asked('who')?.answer({ data: { me: { id: 'A' } } });
  // The first answer was a visitor's.
  expect([look(), heard]).toEqual(['current A', []]);
  await asked(CART)?.answer({ data: { mall_cart: {} } });
  expect(heard).toEqual(['answered']);
});

test('however often she is forgotten, her addresses wait for her, and no other gets them', async () => {
  await expire();
  giveUpSignIn();
  // She is already forgotten here. Doing it again must not replace the addresses kept for A with
  // an empty list.
  forgetCustomer({ isExpired: true });
  await signIn('B');
  expect(customer.localShippingAddresses).toEqual([]);
  storeCustomer(answered(record('A')) as never);
  expect(customer.localShippingAddresses).toMatchObject([ADDRESS]);
});
