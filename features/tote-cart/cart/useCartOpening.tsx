import type { ResultOf } from 'gql.tada';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_TOTECART } from '@/api/groups/toteCart';
import { couponsChanged } from '@/common/events/facts';
import { GuideOverlay } from '@/common/guides/GuideOverlay';
import type { GuideKind } from '@/common/guides/getGuidePages';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useAnswer } from '@/common/useAnswer';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { FreeServiceTrialPopup } from '../kit/FreeServiceTrialPopup';

/** She sees her clothes before a guide covers them. */
const GUIDE_AFTER_MS = 1500;

const isInFront = () => rootStores.modalStore.currentRoute === 'ShoppingCar';

const useFirstBanner = (display_position: string) =>
  useAnswer(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, { display_position })?.banner_group
    ?.banners?.[0];

const readCustomer = ({ me }: ResultOf<typeof QUERY_ME_TOTECART>) => me;

/** Loads what the cart screen shows. The store holds the cart, if she has one. */
export function useCartOpening(navigation: AppNavigation) {
  const { found: me, ...answer } = useNeededAnswer(
    SERVICE_TYPES.toteCart.QUERY_ME_TOTECART,
    readCustomer,
  );
  const topBanner = useFirstBanner('new_tote_page_top');
  const serviceBanner = useFirstBanner('new_tote_page_open_free_service');
  const trialBanner = useFirstBanner('free_service_trial');

  useEffect(() => void couponsChanged(), []);
  useEffect(() => {
    if (serviceBanner) rootStores.toteCartStore.updateToteCartBanner(serviceBanner);
  }, [serviceBanner]);
  useEffect(() => {
    if (trialBanner?.extra !== 'free_service_used_trial' || !isInFront()) return;
    rootStores.modalStore.show(
      <FreeServiceTrialPopup usedTrial data={trialBanner} navigation={navigation} />,
    );
  }, [trialBanner, navigation]);

  useEffect(() => {
    if (!me) return;
    rootStores.toteCartStore.updateToteCart(me.tote_cart);
    const timer = setTimeout(() => {
      const { modalStore, panelStore } = rootStores;
      if (isInFront() && !modalStore.modalVisible && !panelStore.panelVisible) showGuide();
    }, GUIDE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [me]);

  return { topBanner, answer };
}

/** Each guide covers those after it. */
function showGuide() {
  const { guideStore, modalStore, toteCartStore } = rootStores;
  const cart = toteCartStore.toteCart;
  const show = (kind: GuideKind, shown: Partial<typeof guideStore>) =>
    modalStore.show(
      <GuideOverlay
        column={kind}
        onFinishedGuide={() => Object.assign(guideStore, shown, { toteCartFreeService: true })}
      />,
    );

  if (!cart) return;
  if (!guideStore.toteCartGuideShowed && cart.display_more_product_entry) {
    const kind = cart.onboarding ? 'onboardingToteCart' : 'defaultToteCart';
    show(kind, { toteCartGuideShowed: true, oldToteCartGuideShowed: true });
  } else if (!guideStore.oldToteCartGuideShowed) {
    show('oldToteCart', { oldToteCartGuideShowed: true });
  } else if (cart.with_free_service && cart.used_free_service && !guideStore.toteCartFreeService) {
    show('toteCartFreeService', {});
  }
}
