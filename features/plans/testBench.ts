import { QNetwork } from '@/api/gateway';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import type { PaymentOutcome } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';

export const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

export const isWaiting = () => rootStores.modalStore.modalVisible;

/**
 * For the tests of the payment flows, which mock the gateway and the payments' kit. Each query is
 * answered with `service.answer`, or fails while that is null; `payments` wait for the test.
 */
export function testBench(pay: unknown, billingDate: string | null) {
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

  const service = { answer: { me: { subscription } } as object | null };
  jest.mocked(QNetwork).mockImplementation((_document, _variables, succeed, fail) => {
    if (service.answer) succeed?.({ data: service.answer, idCounter: 0 });
    else fail?.('网络异常');
    return 0;
  });
  jest.mocked(showPaymentTypePanel).mockImplementation((panel) => panel.pay());

  const payments: ((outcome: PaymentOutcome<string>) => void)[] = [];
  (pay as jest.Mock).mockImplementation(() => new Promise((answer) => payments.push(answer)));
  return { service, payments };
}

export const RENEWED = { me: { subscription: { id: '1', billing_date: '2030-04-01' } } };
