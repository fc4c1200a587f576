import { useFocusEffect } from '@react-navigation/native';
import debounce from 'lodash/debounce';
import { useCallback, useState } from 'react';
import type { GuideKind } from '@/common/guides/GUIDES';
import { GuideOverlay } from '@/common/guides/GuideOverlay';
import { rootStores } from '@/stores';

/** From the last picture on, if she only looks. */
const ADMIRE_MS = 5000;
/** What she has tapped may be opening. */
const TAP_MS = 400;

/** Each guide covers those after it. */
function showGuide() {
  const { guideStore, modalStore, panelStore, toteCartStore } = rootStores;
  const cart = toteCartStore.toteCart;
  const isInFront = modalStore.currentRoute === 'ShoppingCar';
  if (!cart || !isInFront || modalStore.modalVisible || panelStore.panelVisible) return;

  const show = (kind: GuideKind, shown: Partial<typeof guideStore>) =>
    modalStore.show(
      <GuideOverlay
        column={kind}
        onFinishedGuide={() => Object.assign(guideStore, shown, { toteCartFreeService: true })}
      />,
    );
  if (!guideStore.toteCartGuideShowed && cart.display_more_product_entry) {
    const kind = cart.onboarding ? 'onboardingToteCart' : 'defaultToteCart';
    show(kind, { toteCartGuideShowed: true, oldToteCartGuideShowed: true });
  } else if (!guideStore.oldToteCartGuideShowed) {
    show('oldToteCart', { oldToteCartGuideShowed: true });
  } else if (cart.with_free_service && cart.used_free_service && !guideStore.toteCartFreeService) {
    show('toteCartFreeService', {});
  }
}

/** She looks at her clothes in peace before a guide covers them: until she stirs, or for a while. */
export function useCartGuide(isCartKnown: boolean) {
  const [offer] = useState(() => debounce(showGuide, ADMIRE_MS));

  useFocusEffect(
    useCallback(() => {
      if (isCartKnown) offer();
      return offer.cancel;
    }, [isCartKnown, offer]),
  );

  const onTouchEnd = () => void setTimeout(offer.flush, TAP_MS);
  return { onPicture: offer, touches: { onTouchEnd, onTouchCancel: onTouchEnd } };
}
