import noop from 'lodash/noop';
import { reaction } from 'mobx';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { loadScreens } from '../screenLoader';

/** By then she has long seen what became of it, and an order that she has left is forgotten. */
const FORGOTTEN_AFTER_MS = 24 * 60 * 60 * 1000;

/**
 * What she was paying when the app or her session ended: the service is asked how that went, as soon as
 * she is there again. Returns what ends it.
 */
export const resumePayments = () =>
  reaction(
    () => session.customerId,
    (customerId) => resumeHers(customerId).catch(noop),
    { fireImmediately: true },
  );

async function resumeHers(customerId: string | null): Promise<void> {
  const { paymentsStore } = rootStores;
  // Also while they can't be read: what is assigned now would replace them.
  if (paymentsStore.attempts.length === 0) return;
  const isRecent = ({ startedAt }: { startedAt: number }) =>
    Date.now() - startedAt < FORGOTTEN_AFTER_MS;
  paymentsStore.attempts = paymentsStore.attempts.filter(isRecent);
  const hers = paymentsStore.attempts.filter((attempt) => attempt.customerId === customerId);
  if (hers.length === 0) return;
  const { payments, paymentFlows } = (await loadScreens()).getPaymentFlows();
  if (session.customerId !== customerId) return;
  // They are saved latest first, and each `resume` puts its own before the others.
  for (const attempt of hers.reverse()) {
    const flow = paymentFlows.find(({ name }) => name === attempt.flow);
    if (flow) payments.resume(flow, attempt);
  }
}
