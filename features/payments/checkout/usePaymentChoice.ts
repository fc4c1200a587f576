import { useRef } from 'react';
import { PAYMENT_METHODS, type PaymentType } from '../kit/PAYMENT_METHODS';
import { showPaymentTypePanel } from '../kit/PaymentTypePanel';

interface Due {
  /** Null until it is known: nothing happens then. */
  price: number | null;
  isContract?: boolean;
}

/** Asks how she wants to pay, unless nothing is due, and remembers it for the screen's life. */
export function usePaymentChoice() {
  const chosen = useRef<PaymentType>(PAYMENT_METHODS.type.DEFAULT_PAYMENT_NATIVE);

  return ({ price, isContract }: Due, pay: (type: PaymentType) => void) => {
    if (price === null) return;
    if (price <= 0) return pay(chosen.current);
    showPaymentTypePanel({
      price,
      isContract,
      type: chosen.current,
      changeType(type) {
        chosen.current = type;
      },
      pay: () => pay(chosen.current),
    });
  };
}
