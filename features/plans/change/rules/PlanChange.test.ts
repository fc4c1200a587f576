import { sendPayRequest } from '@/features/payments/kit/paymentService';
import { pass } from '@/testing/fakeService';
import { isWaiting, startPlanPayment } from '@/testing/startPlanPayment';
import { type ChangeRule, getChangeTip } from './ChangeRule';
import { PlanChange } from './PlanChange';

jest.mock('@/stores/customer/storeCustomer');
jest.mock('@/features/payments/kit/PaymentTypePanel');
jest.mock('@/features/payments/kit/paymentService');

const CHANGE = 'CustomerSubscriptionTypeChange';
const rule = (difference: number, final_price: number, cash_price: number) =>
  ({
    id: '2',
    patch_customer_price: difference,
    preview: { final_price, cash_price },
  }) as ChangeRule;

test.each([
  [rule(0, 0, 20), ''],
  [rule(90, 90, 0), '需补90元差价'],
  [rule(1, 69.9, 49.9), '需补119.8元差价，奖励金可减49.9元'],
])('the tip of %j', (given, tip) => {
  expect(getChangeTip(given)).toBe(tip);
});

function open(answer: object = { order: { id: '9' }, payment: { authorization_details: '{}' } }) {
  const bench = startPlanPayment(sendPayRequest, '2030-01-01');
  bench.service.answers[CHANGE] = { CustomerSubscriptionTypeChange: answer };
  const onDone = jest.fn();
  const change = new PlanChange(onDone);
  return { ...bench, onDone, change, tap: () => change.choose(rule(90, 90, 0)) };
}

test('an unanswered payment is followed; once it is reported no second one starts', async () => {
  const { service, payments, onDone, change, tap } = open();
  tap();
  tap();
  await pass();
  change.onAppReturn();
  await pass(4000);
  expect([isWaiting(), onDone.mock.calls.length]).toEqual([false, 0]);

  payments[0]?.({ errCode: 0 });
  await pass(0);
  tap();
  service.answers.order = { order: { successful: true } };
  await pass(2000);
  expect([isWaiting(), onDone.mock.calls.length, payments.length]).toEqual([false, 1, 1]);
});

test('an answer that holds nothing is no success, and she can try again', async () => {
  const { service, onDone, tap } = open({});
  tap();
  await pass();
  tap();
  await pass();
  expect(service.sent(CHANGE)).toHaveLength(2);
  expect(onDone).not.toHaveBeenCalled();
});
