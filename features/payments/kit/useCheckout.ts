import { useEffect, useState } from 'react';
import { watchRenewal } from '@/common/requests/watchRenewal';
import { useReturn } from '@/common/useReturn';
import { useLatest } from '@/platform/useLatest';
import { Checkout, type CheckoutPage } from './Checkout';
import type { PaymentType } from './PAYMENT_METHODS';
import { refreshPrices } from './PricePreview';

interface Navigation {
  isFocused(): boolean;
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
  // Whatever she has done elsewhere may have changed what she would pay here.
  useReturn(refreshPrices);
  useEffect(() => watchRenewal(refreshPrices), []);
  return checkout;
}
