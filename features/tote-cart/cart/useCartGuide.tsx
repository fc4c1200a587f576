import debounce from 'lodash/debounce';
import { useEffect, useState } from 'react';
import type { GuideKind } from '@/common/guides/GUIDES';
import { useGuide } from '@/common/guides/useGuide';
import { rootStores } from '@/stores';

/** From the last picture on, if she only looks. */
const ADMIRE_MS = 5000;

/** Each guide covers those after it. */
function chooseGuide() {
  const { guideStore, toteCartStore } = rootStores;
  const cart = toteCartStore.toteCart;
  if (!cart) return;

  const guide = (column: GuideKind, shown: Partial<typeof guideStore>) => ({
    column,
    onFinishedGuide: () => Object.assign(guideStore, shown, { toteCartFreeService: true }),
  });
  if (!guideStore.toteCartGuideShowed && cart.display_more_product_entry) {
    const column = cart.onboarding ? 'onboardingToteCart' : 'defaultToteCart';
    return guide(column, { toteCartGuideShowed: true, oldToteCartGuideShowed: true });
  }
  if (!guideStore.oldToteCartGuideShowed) {
    return guide('oldToteCart', { oldToteCartGuideShowed: true });
  }
  if (cart.with_free_service && cart.used_free_service && !guideStore.toteCartFreeService) {
    return guide('toteCartFreeService', {});
  }
}

/** She looks at her clothes in peace before a guide covers them: until she stirs, or for a while. */
export function useCartGuide(isCartKnown: boolean) {
  const [hasLooked, setHasLooked] = useState(false);
  const [wait] = useState(() => debounce(() => setHasLooked(true), ADMIRE_MS));
  useEffect(() => {
    if (isCartKnown) wait();
    return wait.cancel;
  }, [isCartKnown, wait]);
  useGuide('ShoppingCar', chooseGuide, isCartKnown && hasLooked);

  return { onPicture: wait, touches: { onTouchEnd: wait.flush, onTouchCancel: wait.flush } };
}
