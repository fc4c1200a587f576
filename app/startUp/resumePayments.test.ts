import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { resumePayments } from './resumePayments';

const mockResume = jest.fn();
jest.mock('../screenLoader', () => ({
  loadScreens: async () => ({
    getPaymentFlows: () => ({
      payments: { resume: mockResume },
      paymentFlows: [{ name: 'plan' }],
    }),
  }),
}));

test.each([
  ['she is known', () => session.restore('7'), 1],
  ['her record is damaged, and the service names her', () => session.confirm('7'), 1],
  ['nobody is named', () => {}, 0],
  ['another signs in', () => session.confirm('8'), 0],
])('what she was paying is followed once %s', async (_, name, count) => {
  session.restore(null);
  mockResume.mockClear();
  const attempt = { flow: 'plan', startedAt: Date.now(), customerId: '7' };
  rootStores.paymentsStore.attempts = [attempt as never];
  const resuming = resumePayments();
  name();
  await Promise.race([resuming, new Promise((resolve) => setTimeout(resolve, 10))]);
  expect(mockResume).toHaveBeenCalledTimes(count);
});
