/*
 * Checks when `cancelOrder` sends its request, when it calls `onCancelled` and when it lets go of
 * the payment keys. The tests share `keys` and the global `payments`, so each has to leave the
 * keys free for the next.
 */
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { fakeService, pass } from '@/testing/fakeService';
import { cancelOrder } from './cancelOrder';
import { payments } from './payments';

// These three stay real so that promises and the code waiting on them can go on while the timers
// stand still.
jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

const keys = ['an order'];

/**
 * Another `person` is what ends the session here.
 */
async function endSession() {
  session.person += 1;
}

// Both ways free the keys, but only the first reports the order as cancelled.
test.each([
  ['its answer never comes, but the service says that it is done', () => pass(61_000), 1],
  ['her session has ended meanwhile', endSession, 0],
])('an order is free again though %s', async (_case, wait, cancelled) => {
  const service = fakeService();
  const onCancelled = jest.fn();
  cancelOrder('1', { keys, isCancelled: async () => true, onCancelled });
  expect((await service.request()).operation).toBe('cancelOrder');
  expect(payments.stateOf(keys)).toBe('requesting');
  await wait();
  expect(payments.stateOf(keys)).toBe('free');
  expect(onCancelled).toHaveBeenCalledTimes(cancelled);
});

test('a second tap on "cancel" says nothing, and sends nothing', async () => {
  const service = fakeService();
  rootStores.appStore.toastMessage = null;
  for (const _tap of [1, 2]) cancelOrder('1', { keys, isCancelled: async () => true });
  await pass();
  expect([service.sent('cancelOrder').length, rootStores.appStore.toastMessage]).toEqual([1, null]);
  // Without an answer the keys would still be held when the next test begins.
  await service.answer('cancelOrder', { CancelOrder: { success: true } });
});

// At 12:01 on the phone the limit of 12:00 seems past. While the service is asked, the clock goes
// back to 11:40, so the limit lies ahead again and no request is sent.
test("a phone's clock that runs ahead cancels nothing", async () => {
  const service = fakeService();
  const timeUp = '2024-05-06 12:00';
  jest.setSystemTime(new Date('2024-05-06T12:01:00+08:00'));
  const isCancelled = async () => {
    jest.setSystemTime(new Date('2024-05-06T11:40:00+08:00'));
    return false;
  };
  cancelOrder('1', { keys, isCancelled, timeUp });
  await pass();
  expect([service.sent('cancelOrder').length, payments.stateOf(keys)]).toEqual([0, 'free']);
});
