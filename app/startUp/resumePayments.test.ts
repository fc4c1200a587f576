import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { resumePayments } from './resumePayments';

const mockResume = jest.fn();
jest.mock('../screenLoader', () => ({
  loadScreens: async () => ({
    getPaymentFlows: () => ({
      payments: { resume: mockResume, save() {} },
      paymentFlows: [{ name: 'plan' }],
    }),
  }),
}));

const known = () => session.restore('7');
const damaged = () => session.restore(null);
const sign = (id: string) => () => session.confirm(id);

test.each<[string, () => void, () => void, object, number]>([
  ['she is known', known, () => {}, { customerId: '7' }, 1],
  ['she is known, by an earlier version', known, () => {}, {}, 1],
  ['her record is damaged, and the service names her', damaged, sign('7'), { customerId: '7' }, 1],
  ['nobody is named', damaged, () => {}, { customerId: '7' }, 0],
  ['another signs in', damaged, sign('8'), { customerId: '7' }, 0],
  ['another signs in after an earlier version', damaged, sign('8'), {}, 0],
  ["the session turns out to be another's", known, sign('8'), { customerId: '7' }, 0],
])('what she was paying is followed: %s', async (_, start, goOn, owner, count) => {
  start();
  mockResume.mockClear();
  rootStores.paymentsStore.attempts = [{ flow: 'plan', startedAt: Date.now(), ...owner } as never];
  const resuming = resumePayments();
  goOn();
  await Promise.race([resuming, new Promise((resolve) => setTimeout(resolve, 10))]);
  expect(mockResume).toHaveBeenCalledTimes(count);
});
