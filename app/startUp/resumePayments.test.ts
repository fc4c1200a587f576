/*
 * Plays changes of the session against saved attempts, then counts how many are followed and how
 * many stay saved. Each row starts with two attempts of customer 7, a fresh one and one 25 hours
 * old, and takes its steps while the watch is on.
 */
import { payments } from '@/features/payments/kit/payments';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { resumePayments } from './resumePayments';

/**
 * Its search never settles, so a resumed attempt can't end before it is counted.
 */
const mockFlow = { name: 'plan', findNew: () => new Promise(() => {}) };
// Jest lifts this above the imports, so `payments` is required inside. It has to be the same
// object that the test asks below.
jest.mock('../screenLoader', () => ({
  loadScreens: async () => ({
    getPaymentFlows: () => ({
      payments: (require('@/features/payments/kit/payments') as { payments: unknown }).payments,
      paymentFlows: [mockFlow],
    }),
  }),
}));

const sign = (id: string) => () => session.confirm(id);
const expire = () => forgetCustomer({ isExpired: true });
const expireIdle = () => forgetCustomer({ isExpired: true, isIdle: true });
const signOut = () => forgetCustomer();
const payAnother = () => payments.resume(mockFlow as never, attempt('another', session.customerId));

/**
 * The length of the key sets apart attempts made in the same millisecond: `plan` starts 4 ms back,
 * `old` 3.
 */
const attempt = (key: string, customerId: string | null, hoursAgo = 0) => ({
  ...{ flow: 'plan', keys: [key], what: null, type: '', price: 100, isUnseen: true },
  ...{ customerId, startedAt: Date.now() - hoursAgo * 60 * 60 * 1000 - key.length },
});

// The last two numbers are the attempts followed and those saved. The 25-hour-old one is past the
// limit of 24 and gone in each row, so 1 and 1 means that the fresh one was taken up and kept.
test.each<[string, string | null, (() => void)[], number, number]>([
  ['she is known', '7', [], 1, 1],
  ['her record is damaged, and the service names her', null, [sign('7')], 1, 1],
  ["the session turns out to be another's", '7', [sign('8')], 0, 1],
  ['her session has ended', '7', [expire], 0, 1],
  ['she signs in again', '7', [expire, sign('7')], 1, 1],
  ['she signs in again where she was', '7', [expireIdle, sign('7')], 1, 1],
  ['another signs in and pays', '7', [expire, sign('8'), payAnother], 0, 2],
  ['she comes after another', '7', [expire, sign('8'), payAnother, expire, sign('7')], 1, 2],
  ['she has signed out', '7', [signOut, sign('7')], 0, 0],
  ['another has signed out', '7', [expire, sign('8'), signOut, sign('7')], 1, 1],
])('what she was paying: %s', async (_, savedId, steps, followed, saved) => {
  session.end();
  session.restore(savedId);
  rootStores.paymentsStore.attempts = [attempt('plan', '7'), attempt('old', '7', 25)];
  const stop = resumePayments();
  // The empty step gives even a row without steps a turn of the timers, in which the screens load
  // and the attempt is resumed.
  for (const step of [...steps, () => {}]) {
    step();
    await new Promise((resolve) => setTimeout(resolve));
  }
  // Otherwise this watch would also answer the session changes of the next row.
  stop();
  expect(payments.about(['plan', 'old'])).toHaveLength(followed);
  expect(rootStores.paymentsStore.attempts).toHaveLength(saved);
});
