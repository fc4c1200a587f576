import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { pass } from '@/testing/fakeService';
import { isWaiting, RENEWED, startPlanPayment } from '@/testing/startPlanPayment';
import { type PlanOrder, PlanPurchase } from './PlanPurchase';

// Mocked so that its calls can be counted: expect would refuse the real function in the test that
// looks for exactly one call.
jest.mock('@/stores/customer/storeCustomer');
jest.mock('@/features/payments/kit/PaymentTypePanel');

const BUY = 'ExtendSubscription';
/**
 * The service calls this order successful at once, yet that alone doesn't finish a purchase: the
 * me answer has to show the plan too.
 */
const FREE = { ExtendSubscription: { order: { id: '9', successful: true } } };

/** A plan screen, and what she does on it. */
function openScreen() {
  const exits = { toBindPhone: jest.fn(), afterPayment: jest.fn(), afterContractCharge: jest.fn() };
  const purchase = new PlanPurchase(exits);
  const close = purchase.open();
  // With the usual price of 99 the order goes through the confirmation of the payment type; price
  // 0 goes straight to the request.
  const tap = (order?: Partial<PlanOrder>) => purchase.pay({ planId: '2', price: 99, ...order });
  return { exits, purchase, close, tap };
}

function glanceAway() {
  standIns.leaveApp();
  standIns.returnToApp();
  return pass(1000);
}

test('a slow purchase is sent once, whatever she does, and waits for her billing date', async () => {
  const service = startPlanPayment('2030-01-01');
  const { exits, tap } = openScreen();
  tap({ price: 0 });
  await glanceAway();
  tap({ price: 0 });
  // A second screen is no way round the first: its tap finds the shared payment taken and sends
  // nothing.
  openScreen().tap();
  await pass();
  expect(service.sent(BUY)).toHaveLength(1);

  await service.answer(BUY, FREE);
  await pass(2000);
  // The order succeeded, but her billing date is still 2030-01-01, so buyPlan finds no purchase
  // and the waiting goes on without leading anywhere.
  expect([isWaiting(), exits.afterPayment.mock.calls.length]).toEqual([true, 0]);
});

test('an answer that got lost: the plan is found, also from a screen opened later', async () => {
  const service = startPlanPayment(null);
  const { tap, close } = openScreen();
  tap({ price: 0 });
  // The question about her billing date fails as well, so the app can't learn whether the lost
  // purchase went through.
  service.answers.me = new Error('offline');
  await service.fail(BUY);
  await pass(20_000);
  close();

  // Back on line, the app has learned of her plan before she tries again.
  service.answers.me = RENEWED;
  // The store now calls her a subscriber. The buyer handed to afterPayment must still be the one
  // from before the first tap, which is why a first subscription is expected below.
  Object.assign(rootStores.currentCustomerStore, { ...RENEWED.me, isSubscriber: true });
  const later = openScreen();
  later.tap({ price: 0 });
  await pass(2000);
  // The tap on the later screen finds the plan that is already there instead of buying a second
  // one.
  expect(service.sent(BUY)).toHaveLength(1);
  expect(later.exits.afterPayment.mock.lastCall[0].isFirstTimeSubscription).toBe(true);
});

test('a member from the moment of her payment, though she has left; "N/A" is no date', async () => {
  const service = startPlanPayment('N/A');
  const { exits, tap, close } = openScreen();
  tap();
  await service.answer(BUY, FREE);
  close();
  await pass(5000);
  // For five seconds the billing date is still "N/A". Taking that for a moved date would have
  // stored a record here.
  expect(storeCustomer).not.toHaveBeenCalled();
  service.answers.me = RENEWED;
  await pass(10_000);
  expect(storeCustomer).toHaveBeenCalledTimes(1);
  // The purchase is finished and her record stored, but the closed screen takes no exit.
  expect([isWaiting(), exits.afterPayment.mock.calls.length]).toEqual([false, 0]);
});

test('of two plan screens the upper one leads on, and the lower one can sell again', async () => {
  const service = startPlanPayment('2030-01-01');
  const lower = openScreen();
  const upper = openScreen();
  upper.tap();
  service.answers.me = RENEWED;
  await service.answer(BUY, FREE);
  await pass(2000);
  upper.close();
  lower.tap();
  await pass();
  // One request from each screen: once the first purchase is over and the upper screen closed, the
  // payment is free for the lower one.
  expect(service.sent(BUY)).toHaveLength(2);
  expect([lower, upper].map(({ exits }) => exits.afterPayment.mock.calls.length)).toEqual([0, 1]);
});

// Even a plan that costs nothing is held back: the telephone is checked before the price, and no
// request goes out.
test('without a telephone number a first plan waits for one', () => {
  const service = startPlanPayment(null);
  rootStores.currentCustomerStore.telephone = null;
  const { exits, tap } = openScreen();
  tap({ price: 0 });
  expect([service.requests.length, exits.toBindPhone.mock.calls.length]).toEqual([0, 1]);
});

// Payment and session are untouched in each row, so the billing date alone decides. Only null
// stands for a first plan; "N/A" and a date in the past don't.
test.each([
  [null, true],
  ['N/A', false],
  ['2020-01-01', false],
])('with the billing date %s, leaving unpaid is asked about: %s', (billingDate, isAsked) => {
  startPlanPayment(billingDate);
  expect(openScreen().purchase.isGivenUp).toBe(isAsked);
});

describe('automatic renewal', () => {
  const SIGN = 'enableCustomerContract';
  const SIGNED = { me: { enable_payment_contract: [{ id: '1' }] } };
  const charge = (state: string) => ({ ...SIGNED, charge_after_entrust: { state } });
  // A null id gives an answer without a first charge, as in the last row of the table below.
  const toSign = (id: string | null) => ({
    EnableCustomerContract: { contract_attributes: {}, charge_after_entrust: id && { id } },
  });
  const signatures = () => standIns.calls.filter(({ method }) => method === 'signContract');

  beforeEach(() => {
    standIns.reset();
    // The same bare return is queued for each row, so the outcome can't be read from it and has to
    // come from the service's answers.
    standIns.answerNext('weChat', 'signContract', 'WeChat_GOBACK');
  });

  // The columns are the answer after signing, the id of the charge, how often she is led on, and
  // how many signatures are requested in all. Where nothing was charged the button is free again,
  // so the last tap makes it two; a charge still running keeps it blocked at one.
  test.each([
    ['complete', charge('complete'), '7', 1, 1],
    ['failed', charge('charge_failed'), '7', 0, 2],
    ['still running', charge('charging'), '7', 0, 1],
    ['never signed', { me: {} }, '7', 0, 2],
    ['without an id', SIGNED, null, 0, 2],
  ])('a first charge that is %s', async (_, answer, id, leadsOn, signings) => {
    const service = startPlanPayment('2030-01-01');
    const { exits, tap } = openScreen();
    tap({ isAutoRenew: true });
    // An ordinary purchase during the signing must be refused, hence no BUY at the end.
    tap();
    await service.answer(SIGN, toSign(id));
    await pass();
    Object.assign(service.answers, { me: answer, chargeAfterEntrust: answer });
    await glanceAway();
    await pass(3000);
    // A complete charge isn't enough: she is led on only once her own record shows the renewal.
    if (leadsOn) service.answers.me = RENEWED;
    await pass(10_000);
    tap({ isAutoRenew: true });
    await pass();
    expect(exits.afterContractCharge).toHaveBeenCalledTimes(leadsOn);
    expect(service.sent(SIGN)).toHaveLength(signings);
    expect(service.sent(BUY)).toHaveLength(0);
  });

  // The screen closes before the contract arrives. signForPlan is given a check whether the screen
  // is open, so nothing is signed, and the payment is free for the next screen.
  test('WeChat opens for no signature once she has left, and she can buy again', async () => {
    const service = startPlanPayment('2030-01-01');
    const { tap, close } = openScreen();
    tap({ isAutoRenew: true });
    close();
    await service.answer(SIGN, toSign('7'));
    openScreen().tap();
    await pass();
    expect([signatures().length, service.sent(BUY).length]).toEqual([0, 1]);
  });
});
