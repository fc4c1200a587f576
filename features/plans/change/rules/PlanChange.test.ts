/*
 * Checks the tip's wording and drives `PlanChange` through whole payments against a fake service.
 * The tests set what the service will answer, tap, let time pass, and then count the calls of
 * `onDone` and the changes sent.
 */
import { pass } from '@/testing/fakeService';
import { holdWeChat, WECHAT_PAYMENT } from '@/testing/holdWeChat';
import { isWaiting, startPlanPayment } from '@/testing/startPlanPayment';
import { type ChangeRule, getChangeTip } from './ChangeRule';
import { PlanChange } from './PlanChange';

jest.mock('@/stores/customer/storeCustomer');
jest.mock('@/features/payments/kit/PaymentTypePanel');

const CHANGE = 'CustomerSubscriptionTypeChange';
/**
 * The target is always plan '19', so a test decides by her plan's id whether the change took
 * place.
 */
const rule = (difference: number, final_price: number, cash_price: number) =>
  ({
    id: '2',
    to_subscription_type: { id: '19' },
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

/**
 * `change.open()` has to come before a tap, as it makes the screen listen to its payment.
 */
function open() {
  const service = startPlanPayment('2030-01-01');
  const onDone = jest.fn();
  const change = new PlanChange(onDone);
  change.open();
  const tap = () => {
    change.choose(rule(90, 90, 0));
    return pass();
  };
  return { service, onDone, tap };
}

test('a reported payment is followed until the order is paid, and no second change starts', async () => {
  const { service, onDone, tap } = open();
  const end = holdWeChat();
  // The order isn't paid yet, so the lookup by its id keeps the payment waiting, and the second
  // tap is dropped.
  service.answers.order = { order: { successful: false } };
  await tap();
  expect(isWaiting()).toBe(true);
  const answer = { order: { id: '9' }, payment: WECHAT_PAYMENT };
  await service.answer(CHANGE, { CustomerSubscriptionTypeChange: answer });
  await end(0);
  await tap();
  expect([isWaiting(), onDone.mock.calls.length]).toEqual([true, 0]);

  service.answers.order = { order: { successful: true } };
  // `onDone` comes 800 ms after the payment is known to be paid, so the time passed here must be
  // longer.
  await pass(5000);
  expect([isWaiting(), onDone.mock.calls.length]).toEqual([false, 1]);
  expect(service.sent(CHANGE)).toHaveLength(1);
});

// No order id is known here, so her plan has to tell. With '19' the change counts as paid and the
// second tap sends nothing. With '2' it counts as not made, and the second tap sends it again.
test.each([
  ['carried out', '19', 1, 1],
  ['never heard of', '2', 0, 2],
])('a change whose answer got lost, and that was %s', async (_, planId, changes, sent) => {
  const { service, onDone, tap } = open();
  const me = { subscription: { subscription_type: { id: planId } } };
  service.answers.SubscriptionTypeChangeRules = { me };
  await tap();
  await service.fail(CHANGE);
  await pass(20_000);
  await tap();
  await pass(5000);
  expect([onDone.mock.calls.length, service.sent(CHANGE).length]).toEqual([changes, sent]);
});
