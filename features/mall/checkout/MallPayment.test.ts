/*
 * Runs `MallPayment` through scripts of steps, with a fake service and a mocked payment app, and
 * compares what happened with an expected log. `play` opens a screen, carries out the named steps
 * one after another and gathers events, screen calls, app openings and request names into one
 * string. The listeners and the log are shared by all scripts, so `play` starts a new log each
 * time.
 */
import { listenTo } from '@/common/events/events';
import { type PaymentOutcome, sendPayRequest } from '@/features/payments/kit/paymentService';
import { session } from '@/stores/customer/session';
import { fakeService, pass } from '@/testing/fakeService';
import { MallPayment } from './MallPayment';

// The rest of the payment service stays real; just the call that opens the app is replaced.
jest.mock('@/features/payments/kit/paymentService', () => ({
  ...jest.requireActual('@/features/payments/kit/paymentService'),
  sendPayRequest: jest.fn(),
}));
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

/**
 * These match the 'M' order: product 105 in size M, the order's gift aside. `toOrder('L')` has the
 * same product in another size, so the scripts expect it not to be taken for hers.
 */
const lines = [{ product: { id: '105' }, product_size: { size_abbreviation: 'M' } }];
const toOrder = (abbreviation: string) => ({
  id: '7',
  mall_order_state: 'unpaid',
  line_items: [
    { product: { id: '105' }, size: { abbreviation } },
    { product: { id: '102' }, size: { abbreviation: 'L' }, is_gift: true },
  ],
});
const order = toOrder('M');
const payment = { authorization_details: '{}' };

let log: string[];
// Registered once for the file. The callback reads `log` when the event comes, so it writes to the
// log of the script then running.
for (const event of ['mallOrderCreated', 'mallOrderRefused', 'mallOrdersChanged'] as const) {
  listenTo(event, () => log.push(event));
}

/** Plays the steps, and tells all that was sent, emitted, opened or shown. */
async function play(script: string) {
  // No two scripts run as the same person.
  session.person += 1;
  const service = fakeService();
  log = [];
  // Does nothing until the app has been opened; from then on it ends the latest payment.
  let endPayment = (_outcome: PaymentOutcome) => {};
  jest.mocked(sendPayRequest).mockImplementation(() => {
    log.push('app');
    return new Promise((resolve) => {
      endPayment = resolve;
    });
  });

  const open = () => {
    const screen = new MallPayment({
      onPaid: (id) => log.push(`paid${id}`),
      close: () => log.push('close'),
    });
    return { screen, close: screen.open() };
  };
  // `reopen` replaces both, and the steps look them up when they run, so later steps act on the
  // new screen.
  let { screen, close } = open();
  const answer = async (data: object) => (await service.request()).answer({ data });
  const steps: Record<string, () => unknown> = {
    leave: () => close(),
    reopen: () => {
      close();
      ({ screen, close } = open());
    },
    // One button with two meanings: it pays the order if there is one, else it creates one.
    confirm: () => (screen.order ? screen.payAgain() : screen.create({}, lines)),
    created: () => answer({ CreateMallOrder: { errors: [], order, payment } }),
    refused: () => answer({ CreateMallOrder: { errors: [{ error_code: 'gone' }] } }),
    lost: async () => (await service.request()).answer('', 504),
    listed: () => answer({ orders: [toOrder('L'), order] }),
    unlisted: () => answer({ orders: [toOrder('L')] }),
    unpaid: () => answer({ order }),
    paid: () => answer({ order: { ...order, successful: true } }),
    success: () => endPayment({ errCode: 0 }),
    failure: () => endPayment({ errCode: -2 }),
    wait: () => pass(8000),
    // While the app is open this sends nothing, as 'confirm created cancel timeUp success'
    // expects.
    cancel: () => screen.cancel(),
    cancelled: () => answer({ CancelOrder: { success: true } }),
    // The cancelling waits for the payment to end: 'timeUp failure' sends `cancelOrder` after the
    // failure, 'timeUp success' doesn't send it.
    timeUp: () => screen.onTimeUp(() => screen.cancel()),
  };

  for (const step of script.split(' ')) {
    // Requests are logged after their step has settled, so within one step events and screen calls
    // stand before request names, whichever came first.
    const sentBefore = service.requests.length;
    await steps[step]?.();
    await pass();
    for (const { operation } of service.requests.slice(sentBefore)) log.push(String(operation));
  }
  close();
  return log.join(' ');
}

const CREATED = 'CreateMallOrder mallOrderCreated mallOrdersChanged';
const LOST = `CreateMallOrder orders`;

// biome-ignore format: one line a way
test.each([
  ['confirm refused', 'CreateMallOrder mallOrderRefused close'],
  ['confirm created success paid', `${CREATED} app orders mallOrdersChanged paid7`],
  ['confirm created success leave paid', `${CREATED} app orders mallOrdersChanged`],
  ['confirm leave created', CREATED],
  ['confirm reopen confirm created confirm listed unpaid', `${CREATED} orders orders mallOrderCreated mallOrdersChanged`],
  ['confirm lost listed unpaid', `${LOST} orders mallOrderCreated mallOrdersChanged`],
  ['confirm created failure confirm unpaid', `${CREATED} app orders retryPayment`],
  ['confirm created cancel timeUp success', `${CREATED} app orders`],
  ['confirm created timeUp failure', `${CREATED} app cancelOrder`],
  ['confirm created failure cancel confirm cancelled', `${CREATED} app cancelOrder close mallOrdersChanged`],
])('%s', async (script, log) => {
  expect(await play(script)).toEqual(log);
});

test('after an order that may be lost, her next try looks for it before it makes another', async () => {
  const nothingFound =
    'confirm lost unlisted wait unlisted wait unlisted wait unlisted wait unlisted';
  // The lost answer brings the first `orders`, and the four waits bring one more each, five in
  // all. The last 'unlisted' has no wait after it.
  const asked = `${LOST} orders orders orders orders`;
  expect(await play(`${nothingFound} confirm listed unpaid`)).toBe(
    `${asked} orders orders mallOrderCreated mallOrdersChanged`,
  );
  // Her next tap looks three times, and a new `CreateMallOrder` goes out after the third empty
  // answer.
  expect(await play(`${nothingFound} confirm unlisted wait unlisted wait unlisted`)).toBe(
    `${asked} orders orders orders CreateMallOrder`,
  );
});
