import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import type { PaymentOutcome } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { fakeService } from './fakeService';

export const isWaiting = () => rootStores.modalStore.modalVisible;

/**
 * For tests that mock the payments' kit: a customer whose plan runs to that date, and who confirms
 * how she pays at once. The payments that `pay` begins wait for the test.
 */
export function startPlanPayment(pay: unknown, billingDate: string | null) {
  jest.useFakeTimers();
  jest.clearAllTimers();
  jest.clearAllMocks();
  const { currentCustomerStore, modalStore } = rootStores;
  const subscription = billingDate ? { id: '1', billing_date: billingDate } : null;
  Object.assign(currentCustomerStore, {
    subscription,
    isSubscriber: !!subscription,
    telephone: '1',
  });
  modalStore.hide();
  jest.mocked(showPaymentTypePanel).mockImplementation((panel) => panel.pay());

  const service = fakeService();
  service.answers.me = { me: { subscription } };
  const payments: ((outcome: PaymentOutcome<string>) => void)[] = [];
  (pay as jest.Mock).mockImplementation(() => new Promise((answer) => payments.push(answer)));
  return { service, payments };
}

export const RENEWED = { me: { subscription: { id: '1', billing_date: '2030-04-01' } } };
