import { reaction } from 'mobx';
import { session } from '@/stores/customer/session';

/**
 * Hears that she has renewed her session. What came since it had ended may have been a visitor's answer,
 * an empty list or a full price, so all that she sees is asked again.
 */
export const watchRenewal = (listener: () => void) =>
  reaction(
    () => session.renewals,
    () => listener(),
  );
