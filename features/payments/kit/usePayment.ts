import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { Payment, type PayScreen, type Purchase, type Subject } from './Payment';

/** The attempt to pay this, for the life of a screen. Read its state in an `observer`. */
export function usePayment(subject: Subject, heard: PayScreen) {
  const latest = useLatest(heard);
  const [payment, setPayment] = useState(() => Payment.of(subject));
  const [screen] = useState<PayScreen>(() => ({
    onPaid: (order) => latest.current.onPaid?.(order),
    onUnpaid: (ending) => latest.current.onUnpaid?.(ending),
  }));
  useEffect(() => payment.listen(screen), [payment, screen]);

  return {
    payment,
    pay: (purchase: Purchase) => payment.pay(purchase, screen),
    /** A paid attempt stays paid: this begins the next of its kind on the same screen. */
    renew: () => setPayment(Payment.of(subject)),
  };
}
