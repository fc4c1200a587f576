/*
 * Follows a holiday payment from the tap to payDone, with time moved on by hand. One test has the
 * payment app report success, the other has the customer come back before it has answered.
 */
import { purchaseSubscription } from '@/features/payments/kit/paymentService';
import { pass } from '@/testing/fakeService';
import { isWaiting, RENEWED, startPlanPayment } from '@/testing/startPlanPayment';
import { calculatingPrice } from './calculatingPrice';
import { HolidayPurchase } from './HolidayPurchase';

jest.mock('@/stores/customer/storeCustomer');
jest.mock('@/features/payments/kit/PaymentTypePanel');
jest.mock('@/features/payments/kit/paymentService');

test.each([
  [199, 50, 149, 50],
  [199, 300, 0, 199],
  [69.9, 49.8, 20.1, 49.8],
  [199, -5, 199, 0],
  [null, 50, null, 0],
])('%s yuan with a credit of %s leave %s', (basePrice, credit, price, creditUsed) => {
  expect(calculatingPrice(basePrice, credit)).toEqual({ price, creditUsed });
});

function pay() {
  const bench = startPlanPayment(purchaseSubscription, '2030-01-01');
  const payDone = jest.fn();
  const purchase = new HolidayPurchase(payDone);
  purchase.pay('51', 59);
  return { ...bench, payDone, purchase };
}

test('after the payment it asks ever more slowly, plays to the success and leads on', async () => {
  const { service, payments, payDone, purchase } = pay();
  payments[0]?.({ errCode: 0 });
  await pass(2900);
  // The notice is still showing, so this tap is refused and the number of payments stays at one.
  purchase.pay('51', 59);
  expect([payments.length, service.sent('me').length]).toEqual([1, 3]);

  service.answers.me = RENEWED;
  await pass(700);
  // Her plan can't be seen before 2900 ms, and the success then plays for 1250 + 100 ms. At 3600
  // ms the notice must therefore still be there.
  expect([isWaiting(), payDone.mock.calls.length]).toEqual([true, 0]);
  await pass(1400);
  expect([isWaiting(), payDone.mock.calls.length]).toEqual([false, 1]);
});

test('an unanswered payment frees the button, and is noticed once', async () => {
  const { service, payments, payDone, purchase } = pay();
  // Coming back without an answer starts the search for her plan and frees the button, so the
  // second tap below makes a second payment.
  purchase.onAppReturn();
  await pass(1000);
  purchase.pay('51', 59);
  expect([payments.length, payDone.mock.calls.length]).toEqual([2, 0]);

  service.answers.me = RENEWED;
  await pass(1000);
  // The late answer to the first payment meets a search that is already under way; payDone must
  // still be called only once.
  payments[0]?.({ errCode: 0 });
  await pass(5000);
  expect([isWaiting(), payDone.mock.calls.length]).toEqual([false, 1]);
});
