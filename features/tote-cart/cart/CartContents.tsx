/*
 * Draws the cart from the stores: the clothing and accessory lists, banners, tips, a warning and
 * the order button. Until a cart is held, it shows the state of the request or the view for having
 * none. The only state kept here is whether the help bubble is open; submitting comes from the
 * caller, and the rest redraws as the observed stores change.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type ComponentProps, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { useIsReleased } from '@/common/ui/pictures/useIsReleased';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Banner } from '@/stores/records';
import { getLatestChange } from '../kit/changeCart';
import { WarningLine } from '../kit/WarningLine';
import { getError } from '../order/orderErrors';
import { CartFloatingButtons } from './CartFloatingButtons';
import { CartFreeServiceBanner } from './CartFreeServiceBanner';
import { CartFreeServiceSwitch, FreeServiceHelpBubble } from './CartFreeServiceSwitch';
import { CartItemList } from './CartItemList';
import { switchFreeService } from './cartEdits';
import { goFreeService } from './freeServiceEntries';
import { HelpRequestBanner } from './HelpRequestBanner';
import { NoCart } from './NoCart';
import type { useSubmission } from './useSubmission';

interface Props {
  navigation: AppNavigation;
  topBanner?: Banner;
  /** To the question for her cart. */
  answer: ComponentProps<typeof Awaited>['answer'];
  submission: ReturnType<typeof useSubmission>;
}

export const CartContents = observer(({ navigation, topBanner, answer, ...props }: Props) => {
  const { currentCustomerStore, toteCartStore } = rootStores;
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // Must keep one identity, since the focus effect below depends on it. A new function on each
  // render would make that effect clean up, and so close the bubble as soon as it opened.
  const closeHelp = useCallback(() => setIsHelpOpen(false), []);
  // The effect does nothing on focus and returns `closeHelp` as its cleanup, so the bubble is shut
  // when the screen loses focus or unmounts.
  useFocusEffect(useCallback(() => closeHelp, [closeHelp]));

  const cart = toteCartStore.toteCart;
  // This hook is called inside the condition, so no return may be put above it: hooks have to run
  // in the same order on each render.
  if (useIsReleased()) return null;
  // A cart in the store is shown whatever the status of the answer, so asking again does not blank
  // the screen. Without one, `found` and `missing` both mean that the answer is in and there is no
  // cart; other statuses are left to `Awaited`.
  if (!cart) {
    const isKnown = answer.status === 'found' || answer.status === 'missing';
    return isKnown ? <NoCart navigation={navigation} /> : <Awaited answer={answer} />;
  }

  const validation = cart.validate_result_v1;
  // Just the first message is used. A cart without a validation result counts as not passed, so
  // `getError` can be given undefined. After a success this is `false` and not a string, hence the
  // `!!warning` below.
  const warning = !validation?.success && getError(validation?.errors).tipError[0]?.message;
  // The switch follows her finger, and goes back if the service refuses.
  const wish = getLatestChange('raz on', 'raz off');
  // A change she has asked for wins over the cart: with a wish of `raz off` the switch is off even
  // while `disable_free_service` is false. Without a wish the cart's flag is turned round, as it
  // says disabled and not enabled.
  const isFreeServiceOn = wish ? wish === 'raz on' : !cart.disable_free_service;
  const plan = currentCustomerStore.subscription?.subscription_type;
  // Takes both a plan that gives accessory slots away and a cart that has some: a
  // `max_accessory_count` of 0 leaves the description out.
  const hasGiftSlots = plan?.is_accessory_slot_giveaway && cart.max_accessory_count;

  // The bubble follows the clothing list inside their common View, so it is drawn over the list
  // where they overlap. The warning, the order bar and the floating buttons stand outside the
  // ScrollView and stay in place while the lists move. The `!!` before the tips and the warning
  // matters: an empty string would otherwise be rendered outside a `Text`, which React Native does
  // not allow.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {topBanner && <AppImage source={{ uri: topBanner.image_url }} style={styles.topBanner} />}
        {!!cart.display_free_service_banner && (
          <CartFreeServiceBanner
            banner={toteCartStore.banner}
            onPress={() => goFreeService(navigation, 'banner')}
          />
        )}
        <View>
          <CartItemList
            kind="clothing"
            navigation={navigation}
            control={
              cart.with_free_service && (
                <CartFreeServiceSwitch
                  isOn={isFreeServiceOn}
                  onToggle={(isOn) => switchFreeService(isOn, closeHelp)}
                  onHelp={() => setIsHelpOpen(!isHelpOpen)}
                />
              )
            }
            banner={<HelpRequestBanner message={cart.tote_cart_top_tips?.[0]?.message} />}
          />
          {cart.with_free_service && isHelpOpen && (
            <FreeServiceHelpBubble isOn={isFreeServiceOn} onClose={closeHelp} />
          )}
        </View>
        <CartItemList
          kind="accessory"
          navigation={navigation}
          description={hasGiftSlots ? '赠送的配饰位下单时可不选，不选视为主动放弃' : undefined}
        />
        {!!cart.tote_cart_bottom_tips && (
          <Text style={styles.tips}>{cart.tote_cart_bottom_tips}</Text>
        )}
      </ScrollView>
      {!!warning && <WarningLine text={warning} style={styles.warning} />}
      <View {...guideTarget('cart order')}>
        <ActionBar>
          <ActionButton
            title="下单衣箱"
            sender={props.submission.sender}
            onPress={props.submission.submit}
          />
        </ActionBar>
      </View>
      <CartFloatingButtons navigation={navigation} isOverWarning={!!warning} />
    </>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  topBanner: { width: scaleSize(375), height: scaleSize(68) },
  tips: {
    marginTop: space.medium,
    marginHorizontal: scaleSize(16),
    fontSize: fontSize.small,
    lineHeight: 20,
    color: colors.textFaint,
  },
  // The corner button lies over its right end.
  warning: {
    paddingVertical: 4,
    paddingLeft: space.medium,
    paddingRight: 72,
    backgroundColor: colors.tint,
  },
});
