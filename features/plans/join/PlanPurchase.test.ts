import { enableCustomerContract } from '@/features/payments/kit/customerContract';
import { purchaseSubscription } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { pass } from '@/testing/fakeService';
import { isWaiting, RENEWED, startPlanPayment } from '@/testing/startPlanPayment';
import type { Plan } from '../Plan';
import { type PlanOrder, PlanPurchase } from './PlanPurchase';

jest.mock('@/stores/customer/storeCustomer');
jest.mock('@/features/payments/kit/PaymentTypePanel');
jest.mock('@/features/payments/kit/paymentService');
jest.mock('@/features/payments/kit/customerContract');

function open(billingDate: string | null = '2030-01-01') {
  const bench = startPlanPayment(purchaseSubscription, billingDate);
  const exits = { toBindPhone: jest.fn(), afterPayment: jest.fn(), afterContractCharge: jest.fn() };
  const purchase = new PlanPurchase(exits);
  const plan = { id: '2', preview: { final_price: 99 } } as Plan;
  const code = { __typename: 'PromoCode', code: 'A' };
  const tap = (order?: Partial<PlanOrder>) =>
    purchase.pay({ plan, code, credit: 0, isAutoRenew: false, isUnion: false, ...order });
  return { ...bench, exits, purchase, tap };
}

test('a refused payment can be paid again; a reported one never, and it waits for the date', async () => {
  const { service, payments, exits, tap } = open();
  tap();
  tap();
  payments[0]?.({ errCode: -2 });
  await pass(0);
  tap({ isUnion: true });
  payments[1]?.({ errCode: 0 });
  await pass(5000);
  tap();
  expect(jest.mocked(purchaseSubscription).mock.calls.map((call) => call.slice(2))).toEqual([
    [{ promo_code: 'A' }, false],
    [{}, true],
  ]);
  expect([isWaiting(), exits.afterPayment.mock.calls.length]).toEqual([true, 0]);

  service.answers.me = RENEWED;
  await pass(1800);
  expect([isWaiting(), exits.afterPayment.mock.calls.length]).toEqual([false, 1]);
});

test('back without an answer she can pay again, but a payment is noticed, and told late only once', async () => {
  const { service, payments, exits, purchase, tap } = open();
  tap();
  purchase.onAppReturn();
  tap();
  // The end of the first attempt doesn't free the second.
  payments[0]?.({ errCode: -2 });
  await pass(0);
  tap();
  expect(payments).toHaveLength(2);

  service.answers.me = RENEWED;
  await pass(1800);
  payments[1]?.({ errCode: 0 });
  await pass(5000);
  expect([isWaiting(), exits.afterPayment.mock.calls.length]).toEqual([false, 1]);
});

test('"N/A" is no moved date, and the poll ends with the screen', async () => {
  const { exits, purchase, tap } = open('N/A');
  tap();
  purchase.onAppReturn();
  await pass(5000);
  purchase.close();
  await pass(1000);
  expect(jest.getTimerCount()).toBe(0);
  expect(exits.afterPayment).not.toHaveBeenCalled();
  expect(storeCustomer).not.toHaveBeenCalled();
});

test('a failed refresh is asked again; once the screen has gone it opens no other', async () => {
  const { service, payments, exits, purchase, tap } = open(null);
  tap();
  delete service.answers.me;
  payments[0]?.({ errCode: 0 });
  await pass(1000);
  await service.answer('me', RENEWED);
  await service.fail('me');
  await pass(1000);
  purchase.close();
  await service.answer('me', RENEWED);
  await pass(2000);
  expect(storeCustomer).toHaveBeenCalledTimes(1);
  expect(exits.afterPayment).not.toHaveBeenCalled();
  expect(purchase.isGivenUp).toBe(false);
});

test.each([
  [null, true],
  ['N/A', false],
  ['2020-01-01', false],
])('with the billing date %s, leaving unpaid is asked about: %s', (billingDate, isAsked) => {
  expect(open(billingDate).purchase.isGivenUp).toBe(isAsked);
});

test('without a telephone she binds one first', () => {
  const { payments, exits, tap } = open(null);
  rootStores.currentCustomerStore.telephone = null;
  tap();
  expect([payments.length, exits.toBindPhone.mock.calls.length]).toEqual([0, 1]);
});

describe('automatic renewal', () => {
  const SIGNED = { me: { enable_payment_contract: [{ id: '1' }] } };

  test.each([
    ['complete', { ...SIGNED, charge_after_entrust: { state: 'complete' } }, '7', 1, 1],
    ['failed', { ...SIGNED, charge_after_entrust: { state: 'charge_failed' } }, '7', 0, 2],
    ['still running', { ...SIGNED, charge_after_entrust: { state: 'charging' } }, '7', 0, 1],
    ['never signed', { me: {} }, '7', 0, 2],
    ['without an id', SIGNED, null, 0, 2],
  ])('a first charge that is %s', async (_, answer, id, leadsOn, signings) => {
    const { service, exits, purchase, tap } = open();
    jest.mocked(enableCustomerContract).mockImplementation(async () => {
      rootStores.subscriptionStore.charge_after_entrust_id = id;
      return 'WeChat_GOBACK';
    });
    tap({ isAutoRenew: true });
    tap({ isAutoRenew: true });
    await pass(0);
    Object.assign(service.answers, { me: answer, chargeAfterEntrust: answer });
    purchase.onAppReturn();
    await pass(10_000);
    tap({ isAutoRenew: true });
    expect(exits.afterContractCharge).toHaveBeenCalledTimes(leadsOn);
    expect(enableCustomerContract).toHaveBeenCalledTimes(signings);
  });
});
