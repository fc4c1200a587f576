/*
 * Chooses the bar at the foot of a product page and ties it to its actions. The mall's route
 * decides first, then membership or a swap, and whoever is left gets the bar that leads to
 * joining. The choice rests on observable state, so the bar changes by itself when the customer
 * does. The mall and member bars also lend their ref to the hooks behind their buttons, which can
 * then start the cart icon's animation.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { onClickJoinMember } from '@/common/analytics/onClickJoinMember';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';
import { useMallActions } from './actions/useMallActions';
import { useToteActions } from './actions/useToteActions';
import { FreeServiceBarBanner } from './banners/FreeServiceBarBanner';
import { RecommendServiceBarBanner } from './banners/RecommendServiceBarBanner';
import type { CartIconHandle } from './bars/CartEntry';
import { CreateToteCartStrip } from './bars/CreateToteCartStrip';
import { ProductDetailKit as Kit } from './ProductDetailKit';
import type { PageProps } from './useProductPage';

/** The bar for the page's mode and its customer. */
export const BottomArea = observer((props: PageProps) => {
  const { page, navigation } = props;
  // This has to come first: canSwap doesn't look at the route, so a subscriber in the mall would
  // otherwise get the renting bar.
  if (page.isMall) return <MallArea {...props} />;
  // The param brings the member bar even to a customer for whom canSwap is false.
  if (page.canSwap || page.params.inJoinMemberList) return <MemberArea {...props} />;

  function joinMember() {
    onClickJoinMember(navigation);
    // The click has been handed to analytics by now, so it counts even if the sign-in check stops
    // her here.
    if (requireSignIn()) navigation.navigate('JoinMember');
  }
  return (
    <Kit.DetailsNonMemberBottomBar
      product={page.shown}
      column={page.params.column}
      joinMember={joinMember}
    />
  );
});

const MallArea = observer((props: PageProps) => {
  const { page, navigation } = props;
  const bar = useRef<CartIconHandle>(null);
  // The ref is read when the animation is due, not now, as it is null until the bar has been
  // mounted.
  const actions = useMallActions(props, () => bar.current?._animatedToteCartIcon());
  return (
    <Kit.DetailsMallBottomBar
      ref={bar}
      product={page.shown}
      selectedSize={page.currentSize}
      isAwaited={page.isAwaited}
      navigation={navigation}
      {...actions}
    />
  );
});

const MemberArea = observer(({ page, navigation }: PageProps) => {
  const { displayCartEntry, isValidSubscriber, subscription } = rootStores.currentCustomerStore;
  const bar = useRef<CartIconHandle>(null);
  const addToTote = useToteActions(page, () => bar.current?._animatedToteCartIcon());

  function closeBanner() {
    page.barBanner = null;
  }

  function goFreeService() {
    AnalyticsTracker.onEvent({ id: 'freeservice_product' });
    navigation.navigate('OpenFreeService');
  }

  // Closes its banner itself, because ProductPage.setFocused(false) takes away only the
  // 'freeService' one.
  function goRecommendService() {
    navigation.navigate('RecommendEntrance');
    closeBanner();
  }

  return (
    <>
      {isValidSubscriber && !displayCartEntry && (
        <CreateToteCartStrip subscription={subscription} navigation={navigation} />
      )}
      {page.barBanner === 'freeService' && <FreeServiceBarBanner onPress={goFreeService} />}
      {page.barBanner === 'recommendService' && (
        <RecommendServiceBarBanner onPress={goRecommendService} onClose={closeBanner} />
      )}
      <Kit.DetailsBottomBar
        ref={bar}
        product={page.shown}
        column={page.params.column}
        inSwap={page.canSwap}
        displayCartEntry={!!displayCartEntry}
        selectedSize={page.currentSize}
        isAwaited={page.isAwaited}
        inToteProduct={page.inToteProduct}
        addToTote={addToTote}
        goShoppingCar={() => requireSignIn() && navigation.push('ShoppingCar')}
      />
    </>
  );
});
