/*
 * Runs a real OrderDraft and TotePayment against a fake service, with only the payment calls
 * mocked. The tests decide when and in what order requests are answered, and move the clock by
 * hand, to check late answers, repeated checkouts and polling. Each test starts with a new
 * service, draft and payment.
 */
import { sendRequest } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { OrderDraft } from './OrderDraft';
import { TotePayment } from './TotePayment';

jest.mock('@/features/payments/kit/paymentService');
// These two stay real so that pending promises and callbacks can still run while the timeouts
// stand still.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

let service: ReturnType<typeof fakeService>;
let draft: OrderDraft;
let payment: TotePayment;
const outcomes = { onPlaced: jest.fn(), onRefused: jest.fn(), onCancelled: jest.fn() };

beforeEach(() => {
  // The outcomes and the mocked sendRequest are shared by the tests. This forgets their calls but
  // keeps a return value set with mockReturnValue.
  jest.clearAllMocks();
  service = fakeService();
  draft = new OrderDraft();
  payment = new TotePayment(draft, outcomes);
});

/**
 * Settles first, so that requests which wait on a promise have gone out before they are counted.
 */
async function sent(operation: string) {
  await settle();
  return service.requests.filter(
    ({ body }) => JSON.parse(String(body)).operationName === operation,
  );
}

/**
 * The place counts from 0 among requests of the same operation. A place with no request is passed
 * over silently, and shows only in a later expectation.
 */
const answer = async (operation: string, place: number, data: object) =>
  (await sent(operation)).at(place)?.answer({ data });

test('a preview that a later one has overtaken is dropped, but its after-step runs', async () => {
  const afterwards = jest.fn();
  draft.makePreview(afterwards);
  draft.makePreview();
  // The newer request is answered first with 12, then the older one with 0, so the price must stay
  // 12.
  await answer('preview', 1, { preview_tote_premium_service_fee_v1: { final_price: 12 } });
  await answer('preview', 0, { preview_tote_premium_service_fee_v1: { final_price: 0 } });

  expect([draft.preview?.final_price, draft.isPriced]).toEqual([12, true]);
  expect(afterwards).toHaveBeenCalled();
});

test('the express options of an address that she has left are dropped', async () => {
  const { currentCustomerStore } = rootStores;
  const offering = (default_select_id: string) => ({
    me: { tote_cart: { deliver_express_data: { default_select_id } } },
  });
  currentCustomerStore.localShippingAddresses = [{ city: '深圳市' }];
  const stop = draft.followAddress();
  currentCustomerStore.localShippingAddresses = [{ city: '拉萨市' }];
  await answer('express', 1, offering('far'));
  await answer('express', 0, offering('near'));
  stop();

  expect(draft.expressData?.default_select_id).toBe('far');
});

test('no second checkout leaves while one is unanswered, also after a return to the app', async () => {
  payment.checkout();
  // The return frees the button, though the checkout is still unanswered. The second call below
  // must therefore be held back by the sender, not by payStatus.
  payment.onAppReturn();
  expect(payment.payStatus).toBe('BEFORE_PAY');
  jest.advanceTimersByTime(120_000);
  payment.checkout();
  expect(await sent('toteCartCheckout')).toHaveLength(1);

  await (await sent('toteCartCheckout'))[0]?.fail(new Error('offline'));
  expect([payment.payStatus, draft.isPriced]).toEqual(['BEFORE_PAY', false]);
});

test('an order that she is paying or has paid is never cancelled, and polled until its tote', async () => {
  let finishPayment = (_outcome: { errCode: number }) => {};
  jest.mocked(sendRequest).mockReturnValue(
    new Promise((resolve) => {
      finishPayment = resolve;
    }),
  );
  payment.checkout();
  await answer('toteCartCheckout', 0, { ToteCartCheckoutV2: { order: { id: '7' } } });
  // This puts payStatus back to BEFORE_PAY, so isPaid is false. Only the count of unanswered
  // payments, now 1, keeps onTimeUp from cancelling.
  payment.onAppReturn();
  payment.onTimeUp();

  finishPayment({ errCode: 0 });
  await settle();
  // The payment has been answered, so that count is 0 again and isPaid now blocks both calls.
  payment.onTimeUp();
  payment.cancel();
  expect(await sent('cancelOrder')).toEqual([]);

  // The first poll comes after 500 ms and the next ones 1000 ms after an answer. The failed
  // request and the missing tote each lead to another, and the third brings tote 3.
  jest.advanceTimersByTime(500);
  await (await sent('order'))[0]?.fail(new Error('offline'));
  jest.advanceTimersByTime(1000);
  await answer('order', 1, { order: { successful: true, tote: null } });
  expect(outcomes.onPlaced).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  await answer('order', 2, { order: { successful: true, tote: { id: 3 } } });
  expect(outcomes.onPlaced.mock.calls).toMatchObject([[{ id: 3 }]]);
});
