/*
 * Runs a Purchase against a faked service, faked WeChat and faked timers, and checks that she is
 * neither charged twice nor left stuck. start() builds it all and already pays once, so a test
 * begins with one purchase request waiting. order() answers that request, and rounds() then
 * answers the status queries that follow it. The order of these calls is the point of most cases,
 * as late answers must find the right attempt.
 */
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { holdWeChat, WECHAT_PAYMENT } from '@/testing/holdWeChat';
import { type Basket, Purchase } from './Purchase';

jest.useFakeTimers();
// Some cases end while the poll still waits for its next round. Its timer must not fire in the
// next test.
afterEach(jest.clearAllTimers);

const BUY = 'CreateMultiToteTransaction';
const ORDER = 'queryToteProductOrder';
const basket: Basket = { itemIds: ['1', '2'], code: 'KEEP', price: 499, type: 'wechat_native' };
const OPEN = { order: { successful: false } };
const PAID = { order: { successful: true } };
const FAILED = { order: { payment_failed: true } };

/**
 * With a contract the purchase goes out under method -3 and is polled at once. Without one it is
 * -1, and WeChat opens if the answer has payment details.
 */
function start({ hasContract = false } = {}) {
  standIns.reset();
  const service = fakeService();
  const contract = {
    id: '9',
    can_disable: true,
    payment_method_gateway: 'wechat_contract_official',
  };
  // The stores are shared by all tests here, so the empty list also clears an earlier contract. It
  // must be set before pay(), which picks the method at once.
  rootStores.currentCustomerStore.updateContract(hasContract ? [contract] : []);
  const listener = { onOrdered: jest.fn(), onPaid: jest.fn(), onFailed: jest.fn() };
  const purchase = new Purchase(listener);
  const leave = purchase.open();
  purchase.pay(basket);

  return {
    ...listener,
    purchase,
    leave,
    service,
    // One entry for each purchase request so far, in order, so its length tells how often the app
    // has tried to buy.
    methodIds: () =>
      service
        .sent(BUY)
        .map(({ variables }) => (variables.input as Record<string, unknown>).payment_method_id),
    // A null payment has no authorization details, so the purchase skips WeChat and goes straight
    // to polling.
    order: (id: string, payment: object | null = WECHAT_PAYMENT) =>
      service.answer(BUY, { CreateMultiToteTransaction: { order: { id }, payment } }),
    /** Null is a failed query. */
    async rounds(count: number, answer: object | null) {
      // One answer and one wait of 2000 ms, the poll's own interval, make one round. So rounds(29,
      // …) followed by rounds(1, …) gives the 30th answer last.
      for (let round = 0; round < count; round++) {
        await (answer ? service.answer(ORDER, answer) : service.fail(ORDER));
        await pass(2000);
      }
    },
  };
}

test('neither a second tap nor an early return to the app buys twice', async () => {
  const { purchase, service, order, rounds, onPaid } = start({ hasContract: true });
  // The request is still out and WeChat has not been opened, so this return must leave the state
  // at PROCESSING. Otherwise the tap below would buy again.
  purchase.appReturned();
  purchase.pay(basket);
  await order('7', null);
  purchase.appReturned();
  purchase.pay(basket);
  await rounds(1, null);
  await rounds(1, PAID);
  purchase.pay(basket);

  const input = { tote_product_ids: ['1', '2'], payment_method_id: -3, promo_code: 'KEEP' };
  expect(service.sent(BUY).map(({ variables }) => variables)).toEqual([{ input }]);
  expect([purchase.state, onPaid.mock.calls.length]).toEqual(['PAID', 1]);
});

test.each<[string, (buying: ReturnType<typeof start>) => Promise<unknown>]>([
  ['a failed request', ({ service }) => service.fail(BUY)],
  ['no order', ({ service }) => service.answer(BUY, { CreateMultiToteTransaction: {} })],
  [
    'a refusal in WeChat',
    async ({ order }) => {
      // Hold WeChat before the order is answered, as that answer opens it. The payment then stays
      // undecided until end() gives its code; anything but 0 is a failure.
      const end = holdWeChat();
      await order('7');
      await end(-2);
    },
  ],
])('after %s she may pay again', async (_case, fail) => {
  const buying = start();
  await fail(buying);
  // No status query was sent, because each of these cases fails before there is a payment to
  // watch.
  expect([buying.purchase.state, buying.service.sent(ORDER).length]).toEqual(['UNPAID', 0]);
  expect(buying.onFailed).toHaveBeenCalledTimes(1);
});

test('a payment reported late is polled, and stops the attempt that she began since', async () => {
  const { purchase, order, service, rounds, onPaid } = start();
  const end = holdWeChat();
  await order('7');
  purchase.appReturned();
  expect(purchase.state).toBe('UNPAID');

  purchase.pay(basket);
  await end(0);
  // The report for order 7 has cleared the current attempt, so this answer is dropped: WeChat
  // isn't opened for order 8 and its id is never polled.
  await order('8');
  expect(standIns.calls.filter(({ method }) => method === 'pay')).toHaveLength(1);
  expect((await service.request(ORDER)).variables).toEqual({ id: '7' });
  await rounds(1, PAID);
  expect(onPaid).toHaveBeenCalledWith({ id: '7', basket }, PAID.order);
});

test('a refusal reported late leaves the next attempt alone', async () => {
  const { purchase, order, onFailed } = start();
  const end = holdWeChat();
  await order('7');
  purchase.appReturned();
  purchase.pay(basket);
  // The second tap has replaced the attempt that this refusal belongs to, so it may neither reset
  // the state nor call onFailed.
  await end(-2);
  expect([purchase.state, onFailed.mock.calls.length]).toEqual(['PROCESSING', 0]);
});

// Columns: name, contract or not, open answers before the last one, the last answer, and the
// methods expected. Only a contract charge is given up for being slow, and only on a real answer
// in round 30: 29 open ones and one more buy again with -1. A failed query or an empty order there
// proves nothing, so it doesn't.
test.each([
  ['a contract charge that fails', true, 0, FAILED, [-3, -1]],
  ['a contract charge open at the 30th answer', true, 29, OPEN, [-3, -1]],
  ['a reported payment that fails', false, 35, FAILED, [-1, -1]],
  ['a contract charge whose 30th query fails', true, 29, null, [-3]],
  ['a contract charge whose 30th answer is empty', true, 29, { order: null }, [-3]],
  ['a reported payment open at the 30th answer', false, 29, OPEN, [-1]],
])('%s', async (_case, hasContract, openRounds, lastAnswer, methodIds) => {
  const buying = start({ hasContract });
  standIns.answerNext('weChat', 'pay', { errCode: 0 });
  await buying.order('7');
  await buying.rounds(openRounds, OPEN);
  // After 35 open rounds the purchase is overdue and she may leave; after 0 or 29 she may not yet.
  expect(buying.purchase.holdsScreen).toBe(openRounds < 30);
  await buying.rounds(1, lastAnswer);

  const isBoughtAgain = methodIds.length > 1;
  // Giving up is tied to round 30 exactly, so open answers in rounds 31 to 33 must not set off a
  // purchase either.
  if (!isBoughtAgain) await buying.rounds(3, OPEN);
  expect(buying.methodIds()).toEqual(methodIds);
  expect(buying.purchase.state).toBe(isBoughtAgain ? 'PROCESSING' : 'QUERYPAYMENTRESULT');
  expect(buying.purchase.holdsScreen).toBe(isBoughtAgain);
});

test('an automatic purchase without payment details that fails too is the last', async () => {
  const { purchase, order, rounds, methodIds, onFailed } = start({ hasContract: true });
  // Order 7 fails as a contract charge, which starts the automatic purchase. Order 8 is that
  // purchase, so its failure ends the matter, and only then is onFailed called.
  for (const id of ['7', '8']) {
    await order(id, null);
    await rounds(1, FAILED);
  }
  expect([purchase.state, methodIds()]).toEqual(['UNPAID', [-3, -1]]);
  expect(onFailed).toHaveBeenCalledTimes(1);
});

test('nothing is bought for her once she has left', async () => {
  const { leave, order, rounds, methodIds } = start({ hasContract: true });
  await order('7', null);
  // Leaving stops the poll, so the failure below can't start the automatic purchase that it would
  // otherwise cause.
  leave();
  await rounds(1, FAILED);
  expect(methodIds()).toEqual([-3]);
});
