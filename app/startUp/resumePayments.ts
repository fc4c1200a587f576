import { when } from 'mobx';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { loadScreens } from '../screenLoader';

/** By then she has long seen what became of it, and an order that she has left is forgotten. */
const FORGOTTEN_AFTER_MS = 24 * 60 * 60 * 1000;

/** What she was paying when the app ended: the service is asked how that went. */
export async function resumePayments(): Promise<void> {
  const { attempts } = rootStores.paymentsStore;
  if (attempts.length === 0) return;
  // Earlier versions didn't save whose they are.
  const { customerId: savedId } = session;
  const { payments, paymentFlows } = (await loadScreens()).getPaymentFlows();
  // Nobody is named after a damaged record or an ended session, until the service names her or she signs in.
  await when(() => !!session.customerId);
  // They are saved latest first, and each `resume` puts its own before the others.
  for (const attempt of [...attempts].reverse()) {
    const flow = paymentFlows.find(({ name }) => name === attempt.flow);
    const isRecent = Date.now() - attempt.startedAt < FORGOTTEN_AFTER_MS;
    // That may be another.
    const isHers = (attempt.customerId ?? savedId) === session.customerId;
    if (flow && isRecent && isHers) payments.resume(flow, attempt);
  }
  payments.save();
}
