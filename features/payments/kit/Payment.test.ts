import { standIns } from '@/platform/sdk/standIns';
import { session } from '@/stores/customer/session';
import { type Found, Payment, type Purchase, type Unpaid } from './Payment';
import { type PaymentOutcome, sendPayRequest } from './paymentService';

jest.mock('./paymentService');
jest.useFakeTimers();

const ORDER = { order: { id: '7' }, payment: { authorization_details: '{}' } };
const PAID = { id: '7', isPaid: true };
const UNPAID = { id: '7', isPaid: false };
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

type Ending<Value> = { resolve(value: Value): void; reject(failure: string): void };

/** A screen that pays "plan"; the service's answers and the payment app's wait for the test. */
function open(subject: Parameters<typeof Payment.of>[0] = 'plan') {
  const requests: (Ending<object | null> & { order: Found })[] = [];
  const apps: Ending<PaymentOutcome>[] = [];
  jest
    .mocked(sendPayRequest)
    .mockImplementation(() => new Promise((resolve, reject) => apps.push({ resolve, reject })));
  const service = { found: null as Found | 'offline', asked: 0 };
  const purchase: Purchase = {
    request: (order) => new Promise((resolve, reject) => requests.push({ resolve, reject, order })),
    async find() {
      service.asked += 1;
      if (service.found === 'offline') throw 'offline';
      return service.found;
    },
    onPaid: jest.fn(),
  };
  const payment = Payment.of(subject);
  const screen = { onPaid: jest.fn(), onUnpaid: jest.fn() };
  const leave = payment.listen(screen);
  const tap = () => payment.pay(purchase, screen);
  return { payment, purchase, screen, leave, tap, requests, apps, service };
}

/** She looks at another app for a moment. */
async function glanceAway() {
  standIns.leaveApp();
  standIns.returnToApp();
  await pass(1000);
}

beforeEach(() => {
  jest.clearAllMocks();
  session.person += 1;
});

test('while a request is unanswered, nothing sends a second: no time, no other app or screen', async () => {
  const { tap, requests } = open();
  tap();
  tap();
  await pass(600_000);
  await glanceAway();
  const other = open();
  other.tap();
  expect([requests.length, other.requests.length]).toEqual([1, 0]);
});

test('a reported payment is followed to its end, also without a screen, and told once', async () => {
  const { tap, requests, apps, service, purchase, screen, leave, payment } = open();
  service.found = UNPAID;
  tap();
  requests[0]?.resolve(ORDER);
  await pass(0);
  apps[0]?.resolve({ errCode: 0 });
  await pass(40_000);
  expect([payment.state, payment.isOverdue]).toEqual(['checking', true]);

  leave();
  const reopened = open();
  reopened.tap();
  service.found = PAID;
  await pass(10_000);
  expect([requests.length, reopened.requests.length]).toEqual([1, 0]);
  expect(purchase.onPaid).toHaveBeenCalledTimes(1);
  expect([screen.onPaid, reopened.screen.onPaid].map(({ mock }) => mock.calls.length)).toEqual([
    0, 1,
  ]);
  expect(Payment.of('plan').state).toBe('free');
  expect(Payment.of('order 7').state).toBe('paid');
});

test.each<[string, Found | 'offline', number, string | undefined]>([
  ['has been paid', PAID, 1, undefined],
  ['is unpaid', UNPAID, 2, undefined],
  ["can't be asked about", 'offline', 1, 'unknown'],
])('back from a silent payment app, a payment that %s', async (_, found, sent, reason) => {
  const { tap, requests, service, screen, payment } = open();
  tap();
  requests[0]?.resolve(ORDER);
  await pass(0);
  service.found = 'offline';
  await glanceAway();
  expect(payment.state).toBe('free');

  tap();
  service.found = found;
  await pass(10_000);
  expect(requests).toHaveLength(sent);
  if (sent === 2) expect(requests[1]?.order).toEqual(UNPAID);
  expect(screen.onUnpaid.mock.lastCall?.[0].reason).toBe(reason);
});

test.each<[string, Found | 'offline', Unpaid | undefined]>([
  ['was charged', PAID, undefined],
  [
    'made the order only',
    { ...UNPAID, message: '请继续' },
    { reason: 'unpaid', message: '请继续' },
  ],
  ['never arrived', null, { reason: 'unknown', message: '网络异常' }],
  ["can't be found out", 'offline', { reason: 'unknown', message: '网络异常' }],
])('a request whose answer got lost: it %s', async (_, found, ending) => {
  const { tap, requests, service, screen, payment } = open();
  service.found = found;
  tap();
  requests[0]?.reject('网络异常');
  await pass(60_000);
  expect(payment.state).toBe(ending ? 'free' : 'paid');
  expect(screen.onUnpaid.mock.lastCall?.[0]).toEqual(ending);
  expect(requests).toHaveLength(1);
});

test('an order that has been paid already is no refusal', async () => {
  const { payment, tap, requests, service, screen } = open('order 9');
  service.found = { id: '9', isPaid: true };
  tap();
  requests[0]?.resolve({ errors: ['订单已支付'], order: { id: '9', successful: true } });
  await pass(0);
  expect([payment.state, screen.onUnpaid.mock.calls]).toEqual(['paid', []]);
});

test('no payment app opens once she has left, and the order shares the attempt', async () => {
  const { tap, requests, apps, leave, payment } = open('mallCheckout');
  tap();
  leave();
  requests[0]?.resolve(ORDER);
  await pass(0);
  expect([apps.length, payment.state]).toEqual([0, 'free']);
  expect(Payment.of('order 7')).toBe(payment);
});

test.each([
  ['refused', false, 2],
  ['given up, yet charged later', true, 1],
])('after a request that was %s', async (_, isUnclear, sent) => {
  const { tap, requests, service } = open();
  tap();
  requests[0]?.resolve({ errors: ['续费失败'], isUnclear });
  await pass(0);
  service.found = PAID;
  tap();
  await pass(0);
  expect(requests).toHaveLength(sent);
});

test('what she cancels is not paid meanwhile, nor cancelled while it is being paid', async () => {
  const { tap, requests, payment } = open();
  const cancel = jest.fn(() => pass(1000));
  payment.hold(cancel);
  tap();
  expect(requests).toHaveLength(0);
  await pass(1000);
  tap();
  payment.hold(cancel);
  expect([requests.length, cancel.mock.calls.length]).toEqual([1, 1]);
});

test('a late success of the payment app stops the attempt that followed it', async () => {
  const { tap, requests, apps, service } = open();
  tap();
  requests[0]?.resolve(ORDER);
  await pass(0);
  await glanceAway();
  service.found = UNPAID;
  tap();
  await pass(10_000);
  apps[0]?.resolve({ errCode: 0 });
  await pass(0);
  requests[1]?.resolve(ORDER);
  await pass(0);
  expect(apps).toHaveLength(1);
});

test('a sign-out forgets every attempt, and nothing of it is heard', async () => {
  const { tap, requests, purchase, screen } = open();
  tap();
  session.person += 1;
  requests[0]?.resolve(ORDER);
  await pass(60_000);
  const heard = [purchase.onPaid, screen.onPaid, screen.onUnpaid, sendPayRequest];
  expect(heard.map((callback) => jest.mocked(callback)?.mock.calls.length)).toEqual([0, 0, 0, 0]);
  expect(Payment.of('plan').state).toBe('free');
});
