import type { PaymentApps } from './paymentApps.types';

/** A phone calls the real apps, never these. */
export const paymentApps: PaymentApps = {
  pay: async () => 'refused',
  signContract() {},
};
