import { useEffect, useState } from 'react';
import { appState } from '@/platform/device/appState';
import { useLatest } from '@/platform/useLatest';
import { Checkout, type CheckoutPage } from './Checkout';
import type { PaymentType } from './PAYMENT_METHODS';
import { refreshPrices } from './PricePreview';

interface Navigation {
  isFocused(): boolean;
  addListener(type: 'focus', listener: () => void): () => void;
}

/** For the life of a screen. Read its state in an `observer`. */
export function useCheckout(
  navigation: Navigation,
  page: Omit<CheckoutPage, 'isInFront'>,
  firstType?: PaymentType,
): Checkout {
  const latest = useLatest({ ...page, isInFront: navigation.isFocused });
  const [checkout] = useState(() => new Checkout(() => latest.current, firstType));
  useEffect(() => checkout.open(), [checkout]);
  usePricesOnReturn(navigation);
  return checkout;
}

/** Whatever she has done elsewhere may have changed what she would pay here. */
export function usePricesOnReturn(navigation: Navigation) {
  useEffect(() => {
    const stopWatching = navigation.addListener('focus', refreshPrices);
    const stopListening = appState.listen((status) => status === 'active' && refreshPrices());
    return () => {
      stopWatching();
      stopListening();
    };
  }, [navigation]);
}
