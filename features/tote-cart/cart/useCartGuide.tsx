/*
 * Picks at most one guide for the cart screen and marks it as seen when she finishes it. The flags
 * live in guideStore, so they outlast the screen. A guide can run once the cart is known and an
 * earlier visit is on record.
 */
import { useEffect, useState } from 'react';
import type { GuideKind } from '@/common/guides/GUIDES';
import { useGuide } from '@/common/guides/useGuide';
import { rootStores } from '@/stores';

/** Each guide covers those after it. */
function chooseGuide() {
  const { guideStore, toteCartStore } = rootStores;
  const cart = toteCartStore.toteCart;
  if (!cart) return;

  const guide = (column: GuideKind, shown: Partial<typeof guideStore>) => ({
    column,
    // Finishing a guide also sets toteCartFreeService, so after the first guide all three flags
    // are true and none of the others follows.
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

/** At her first visit she has her new clothes to look at. */
export function useCartGuide(isCartKnown: boolean) {
  const { guideStore } = rootStores;
  const [wasHere, setWasHere] = useState(false);
  // Must stay above the effect that sets toteCartVisited. Effects run in order, and the other way
  // round a first visit could pass for a later one.
  useEffect(() => setWasHere(guideStore.toteCartVisited), [guideStore]);
  useEffect(() => {
    if (isCartKnown) guideStore.toteCartVisited = true;
  }, [isCartKnown, guideStore]);
  useGuide('ShoppingCar', chooseGuide, isCartKnown && wasHere);
}
