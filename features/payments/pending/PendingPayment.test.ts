/*
 * Tests `PendingPayment` against a fake service and a WeChat whose answer each test holds back, so
 * that answers can come late or out of order. `start` opens a payment for order '7', and
 * `goToWeChat` takes it as far as the payment app.
 */
import { fakeService, pass } from '@/testing/fakeService';
import { holdWeChat, WECHAT_PAYMENT } from '@/testing/holdWeChat';
import { PendingPayment } from './PendingPayment';

jest.useFakeTimers();
// Drops timers that a poll left behind, so they can't fire in the next test.
afterEach(jest.clearAllTimers);

function start() {
  const service = fakeService();
  const listener = { onPaid: jest.fn(), onFailed: jest.fn() };
  const payment = new PendingPayment('7', listener);
  const leave = payment.open();

  /** Gives what ends the payment in WeChat. */
  async function goToWeChat() {
    // The second `pay` finds the state PROCESSING and returns, so each trip sends one request.
    const end = holdWeChat();
    payment.pay('KEEP', 'wechat_native');
    payment.pay('KEEP', 'wechat_native');
    await service.answer('retryPayment', { RetryPayment: { payment: WECHAT_PAYMENT } });
    return end;
  }
  return { ...listener, payment, leave, service, goToWeChat };
}

test('after a refusal she pays, and only a list without the order ends the poll', async () => {
  const { payment, goToWeChat, service, onPaid, onFailed } = start();
  await (await goToWeChat())(-2);
  expect([payment.state, onFailed.mock.calls.length]).toEqual(['UNPAID', 1]);

  await (await goToWeChat())(0);
  // Changes nothing here: after code 0 the state is already QUERYPAYMENTRESULT, and `appReturned`
  // resets only PROCESSING.
  payment.appReturned();
  await pass(500);
  for (const answer of [{ orders: [{ id: '7' }] }, null, { orders: null }]) {
    await (answer ? service.answer('paymentOrders', answer) : service.fail('paymentOrders'));
    expect(payment.state).toBe('QUERYPAYMENTRESULT');
    await pass(1000);
  }
  await service.answer('paymentOrders', { orders: [{ id: '8' }] });
  expect(payment.state).toBe('PAID');
  expect([service.sent('retryPayment').length, service.sent('paymentOrders').length]).toEqual([
    2, 4,
  ]);
  expect(onPaid.mock.calls).toEqual([[[{ id: '8' }]]]);
});

// In the first case code 0 marks the payment as reported, so the later -2 is ignored. In the
// second, attempt 1 is refused when the count stands at 2, so it may not reset the newer attempt.
test.each([
  ['paid, then the second refused', [0, -2], 'QUERYPAYMENTRESULT'],
  ['refused, while the second is open', [-2], 'PROCESSING'],
])('an unanswered payment is reported late: %s', async (_case, errCodes, state) => {
  const { payment, goToWeChat, onFailed } = start();
  const ends = [await goToWeChat()];
  payment.appReturned();
  ends.push(await goToWeChat());
  for (const [place, errCode] of errCodes.entries()) await ends[place]?.(errCode);
  expect([payment.state, onFailed.mock.calls.length]).toEqual([state, 0]);
});

test('no poll starts once she has left', async () => {
  const { goToWeChat, leave, service } = start();
  const end = await goToWeChat();
  leave();
  // Code 0 would start the poll after 500 ms, but `leave` has closed the payment.
  await end(0);
  await pass(5000);
  expect(service.sent('paymentOrders')).toHaveLength(0);
});
