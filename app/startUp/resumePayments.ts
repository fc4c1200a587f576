import { rootStores } from '@/stores';
import { loadStore } from '@/stores/persist';
import { loadScreens } from '../screenLoader';

/** By then she has long seen what became of it, and an order that she has left is forgotten. */
const FORGOTTEN_AFTER_MS = 24 * 60 * 60 * 1000;

/** What she was paying when the app ended: the service is asked how that went. */
export async function resumePayments(): Promise<void> {
  const { currentCustomerStore, paymentsStore } = rootStores;
  await loadStore(paymentsStore);
  if (!currentCustomerStore.id) paymentsStore.attempts = [];
  const { attempts } = paymentsStore;
  if (attempts.length === 0) return;
  const { payments, paymentFlows } = (await loadScreens()).getPaymentFlows();
  // The latest comes first, and each goes before those that are known.
  for (const attempt of [...attempts].reverse()) {
    const flow = paymentFlows.find(({ name }) => name === attempt.flow);
    const isRecent = Date.now() - attempt.startedAt < FORGOTTEN_AFTER_MS;
    if (flow && isRecent) payments.resume(flow, attempt);
  }
}
