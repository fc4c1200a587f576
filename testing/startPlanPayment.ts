import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { fakeService } from './fakeService';

export const isWaiting = () => rootStores.modalStore.modalVisible;

/**
 * For tests that mock the payments' chooser: a customer whose plan runs to that date, who has tried
 * nothing yet, and who confirms how she pays at once.
 */
export function startPlanPayment(billingDate: string | null) {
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
  session.person += 1;
  modalStore.hide();
  jest.mocked(showPaymentTypePanel).mockImplementation((panel) => panel.pay());

  const service = fakeService();
  service.answers.me = { me: { subscription } };
  return service;
}

export const RENEWED = { me: { subscription: { id: '1', billing_date: '2030-04-01' } } };
