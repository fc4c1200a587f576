import type { ResultOf } from 'gql.tada';
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import type { QUERY_ME_TOTECART } from '@/api/groups/toteCart';
import { GuideOverlay } from '@/common/guides/GuideOverlay';
import type { GuideKind } from '@/common/guides/getGuidePages';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { Banner } from '@/stores/records';
import { FreeServiceTrialPopup } from '../kit/FreeServiceTrialPopup';
import { getValidCouponList } from './getValidCouponList';

/** She sees her clothes before a guide covers them. */
const GUIDE_AFTER_MS = 1500;

const isInFront = () => rootStores.modalStore.currentRoute === 'ShoppingCar';

function askFirstBanner(display_position: string, onBanner: (banner: Banner) => void) {
  QNetwork(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, { display_position }, ({ data }) => {
    const banner = data.banner_group?.banners?.[0];
    if (banner) onBanner(banner);
  });
}

const readCustomer = ({ me }: ResultOf<typeof QUERY_ME_TOTECART>) => me;

/** Loads what the cart screen shows. The store holds the cart, if she has one. */
export function useCartOpening(navigation: AppNavigation) {
  const [topBanner, setTopBanner] = useState<Banner>();
  const { found: me, ...answer } = useNeededAnswer(
    SERVICE_TYPES.toteCart.QUERY_ME_TOTECART,
    readCustomer,
  );
  const latest = useLatest(navigation);

  useEffect(() => {
    const { modalStore, toteCartStore } = rootStores;
    askFirstBanner('new_tote_page_open_free_service', toteCartStore.updateToteCartBanner);
    getValidCouponList();
    askFirstBanner('new_tote_page_top', setTopBanner);
    askFirstBanner('free_service_trial', (banner) => {
      if (banner.extra !== 'free_service_used_trial' || !isInFront()) return;
      modalStore.show(
        <FreeServiceTrialPopup usedTrial data={banner} navigation={latest.current} />,
      );
    });
  }, [latest]);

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
