/*
 * Runs `PayFlow` on mocked steps and checks what it reports, the state it ends in and how often
 * each step was called. The table covers attempts that end by themselves, and the last test one
 * that is abandoned in the payment app. Each time a further `pay` follows, and the number of
 * checkouts shows whether it reused the earlier order.
 */
import { PayFlow, type PayOutcome, type PaySteps } from './PayFlow';

/**
 * Both an order and authorization details are needed to get as far as the payment app.
 */
const OPEN = { order: { id: '1' }, payment: { authorization_details: '{}' } };

/**
 * Unchanged, the steps lead straight to a paid order, so each case names just the step that
 * differs.
 */
function setUp(changes: Partial<PaySteps> = {}) {
  const outcomes: PayOutcome[] = [];
  const steps = {
    checkOut: jest.fn(changes.checkOut ?? (async () => OPEN)),
    openPaymentApp: jest.fn(changes.openPaymentApp ?? (async () => ({ errCode: 0 }))),
    askOrder: jest.fn(changes.askOrder ?? (async () => ({ successful: true }))),
    onOutcome: (outcome: PayOutcome) => void outcomes.push(outcome),
  };
  return { flow: new PayFlow(steps), outcomes, ...steps };
}

const gives =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value);
const fails = () => Promise.reject('offline');

// biome-ignore format: a table
test.each<[string, Partial<PaySteps>, PayOutcome, queries: number, checkoutsAfterRetry: number]>([
  ['paid', {}, { status: 'PAID' }, 1, 1],
  ['nothing to pay', { checkOut: gives({ order: { id: '1', successful: true } }) }, { status: 'PAID' }, 0, 1],
  ['refused', { checkOut: gives({ errors: [{ message: '不行' }] }) }, { status: 'UNPAID', message: '不行' }, 0, 2],
  ['no payment', { checkOut: gives({ order: { id: '1' } }) }, { status: 'UNPAID' }, 0, 2],
  ['a failed checkout', { checkOut: fails }, { status: 'UNPAID' }, 0, 2],
  ['cancelled', { openPaymentApp: gives({ errCode: -2 }) }, { status: 'UNPAID' }, 0, 2],
  ['a failed payment', { askOrder: gives({ payment_failed: true, payment_error_message: '余额不足' }) }, { status: 'UNPAID', message: '余额不足' }, 1, 2],
  ['a failed query', { askOrder: fails }, { status: 'UNPAID' }, 1, 1],
  ['a slow payment', { askOrder: gives({}) }, { status: 'UNPAID' }, 30, 1],
])('%s', async (_case, changes, outcome, queries, checkouts) => {
  const { flow, outcomes, askOrder, checkOut } = setUp(changes);
  // The second call finds the state already at PROCESSING and returns, so the two together give
  // one outcome.
  await Promise.all([flow.pay(-1), flow.pay(-1)]);
  expect(outcomes).toEqual([outcome]);
  expect(flow).toMatchObject({ payState: outcome.status, isBlocking: false });
  expect(askOrder).toHaveBeenCalledTimes(queries);

  // Once paid, a retry does nothing, which leaves 1 checkout. After a refusal or a cancelled
  // payment it checks out again, which makes 2. Where the app reported success but the order
  // didn't confirm it, the retry only asks about the same order, so it stays at 1.
  await flow.pay(-1);
  expect(checkOut).toHaveBeenCalledTimes(checkouts);
});

test.each([
  ['was paid there', true, 1],
  ['was not', false, 2],
])('back without an answer, when the order %s', async (_case, successful, checkouts) => {
  const { flow, outcomes, askOrder, checkOut, openPaymentApp } = setUp();
  let answerLate = (_answer: { errCode: number }) => {};
  openPaymentApp.mockReturnValueOnce(
    new Promise((resolve) => {
      // A promise runs this function at once, so `answerLate` is the real resolver before `pay`
      // begins.
      answerLate = resolve;
    }),
  );
  const abandoned = flow.pay(-1);
  // Lets the checkout settle, so that the payment app is open when she returns.
  await new Promise((resolve) => setTimeout(resolve));
  flow.onAppReturn();
  expect(flow).toMatchObject({ payState: 'UNPAID', isBlocking: false });

  // Answers the question about the abandoned order. True ends the retry as paid without a
  // checkout; false leads to a second one, which the default steps then pay.
  askOrder.mockResolvedValueOnce({ successful });
  await flow.pay(-1);
  // The cancellation arrives after the order is paid. It must neither change the state nor report
  // a second outcome.
  answerLate({ errCode: -2 });
  await abandoned;
  expect(checkOut).toHaveBeenCalledTimes(checkouts);
  expect(flow.payState).toBe('PAID');
  expect(outcomes).toEqual([{ status: 'PAID' }]);
});
