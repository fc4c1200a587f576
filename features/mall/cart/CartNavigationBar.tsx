/*
 * The cart's title bar, with the way back on the left and up to two buttons on the right. The
 * coupon ticket appears only with a coupon plan and opens its panel through `panelStore`. The
 * manage button appears only while the cart has lines, and switches the mode that `CartVisit`
 * holds. As an observer, the bar follows both the lines and the mode.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BarButtonItem, NavigationBar } from '@/common/ui/NavigationBar';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { CartVisit } from './CartVisit';
import { type CouponPlan, MallCouponPanel } from './MallCouponPanel';

// Between the two buttons each reaches half the way, or it would cover its neighbour.
const COUPON_REACH = { top: 20, bottom: 20, left: 20, right: 6 };
/**
 * The `left` of 6 and the coupon's `right` of 6 add up to the `gap` of 12 between the buttons, so
 * these three change together. The `right` equals the row's padding and thus reaches to its edge.
 */
const MANAGE_REACH = { top: 20, bottom: 20, left: 6, right: space.medium };

interface Props {
  cart: CartVisit;
  couponPlan: Maybe<CouponPlan>;
  onBack(): void;
}

export const CartNavigationBar = observer(({ cart, couponPlan: plan, onBack }: Props) => {
  const { mallStore, panelStore } = rootStores;

  // The side is widened only with a plan, when it has to hold the ticket as well. `toggleManage`
  // is called through an arrow function, since it is a plain method and would lose its `this` if
  // passed on its own.
  return (
    <NavigationBar
      title="购物车"
      barButtonItemStyle={plan && styles.wideSide}
      leftBarButtonItem={<BarButtonItem buttonType="back" onPress={onBack} />}
      rightBarButtonItem={
        <View style={styles.buttons}>
          {plan && (
            <Touchable
              {...touchSlop(COUPON_REACH)}
              style={styles.ticket}
              onPress={() => panelStore.show(<MallCouponPanel plan={plan} cart={cart} />)}
            >
              <View style={[styles.notch, styles.leftNotch]} />
              <Text style={styles.ticketText}>领券</Text>
              <View style={[styles.notch, styles.rightNotch]} />
            </Touchable>
          )}
          {mallStore.lines.length > 0 && (
            <Touchable {...touchSlop(MANAGE_REACH)} onPress={() => cart.toggleManage()}>
              <Text style={styles.manage}>{cart.isManage ? '完成' : '管理'}</Text>
            </Touchable>
          )}
        </View>
      }
    />
  );
});

/**
 * Each notch is a white circle of 6, moved out by 3, so that half of it bites into the ticket's
 * edge. A `top` of 7 centres it in the height of 20.
 */
const styles = StyleSheet.create({
  wideSide: { width: '26%' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingRight: space.medium,
  },
  ticket: {
    width: 38,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  ticketText: { fontSize: 11, color: colors.white },
  notch: {
    position: 'absolute',
    top: 7,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  leftNotch: { left: -3 },
  rightNotch: { right: -3 },
  manage: { fontSize: fontSize.body, color: colors.textSoft },
});
