/*
 * Asks for the customer's cart and three banners when the cart screen opens, and copies the cart
 * and the service banner into toteCartStore for others to read. The top banner and the state of
 * the cart request go back to the caller. The trial banner becomes a popup, held until whenWelcome
 * lets it open.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_TOTECART } from '@/api/groups/toteCart';
import { couponsChanged, toteCartChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { useAnswer } from '@/common/useAnswer';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { rootStores } from '@/stores';
import { FreeServiceTrialPopup } from '../kit/FreeServiceTrialPopup';

/**
 * Undefined until the answer is there, and also when the group has no banners.
 */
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

  // The void drops the result, which React would otherwise take for a cleanup function.
  useEffect(() => void couponsChanged(), []);
  useReturn(() => void toteCartChanged());
  useEffect(() => {
    if (serviceBanner) rootStores.toteCartStore.updateToteCartBanner(serviceBanner);
  }, [serviceBanner]);
  useEffect(() => {
    // A banner that has not arrived, or one with another extra, opens nothing.
    if (trialBanner?.extra !== 'free_service_used_trial') return;
    // What whenWelcome returns serves as the effect's cleanup, run when the banner changes or the
    // screen goes.
    return whenWelcome({
      kind: 'popup',
      place: 'ShoppingCar',
      choose: () => trialBanner,
      isOnce: true,
      open(data) {
        rootStores.modalStore.show(
          <FreeServiceTrialPopup usedTrial data={data} navigation={navigation} />,
        );
      },
    });
  }, [trialBanner, navigation]);

  useEffect(() => {
    if (me) rootStores.toteCartStore.updateToteCart(me.tote_cart);
  }, [me]);

  return { topBanner, answer };
}
