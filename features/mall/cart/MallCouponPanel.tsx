/*
 * Shows the coupons of one plan as cards, with a button that receives them together. The tap sends
 * the plan's id and passes a callback, which leaves the panel open until the cart's prices are
 * current and then hides it. The panel store is what shows and hides the panel, while the cart
 * visit is needed here just for its pricing status.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN } from '@/api/groups/mall';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { scaleSize } from '@/common/ui/scaleSize';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { Text } from '@/common/ui/text/Text';
import { getDateLine, type Voucher } from '@/features/payments/kit/coupons/Voucher';
import { PanelCloseButton } from '@/features/tote-cart/kit/panels/PanelCloseButton';
import { rootStores } from '@/stores';
import type { Answer } from '@/stores/records';
import { receiveCoupons, receiving } from '../receiveCoupons';
import type { CartVisit } from './CartVisit';

/**
 * Taken from the query itself, so a change to the fields it selects shows up here when types are
 * checked.
 */
export type CouponPlan = Answer<
  typeof QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN,
  'receive_incentive_operation_plan'
>;

/** For the bottom panel: the coupons that she can receive in one tap. */
export function MallCouponPanel({ plan, cart }: { plan: CouponPlan; cart: CartVisit }) {
  const { panelStore } = rootStores;

  // The panel is read before the request goes out, because the callback would find whatever shows
  // by then. Handing it to hide names the one that is meant. Null becomes undefined, so with no
  // panel at hand this equals the plain hide of the close button.
  function receive() {
    // By the time of the answer another panel may show.
    const panel = panelStore.children ?? undefined;
    // The coupons then stand above her garments, which would move under her finger.
    receiveCoupons(plan.id, () =>
      receiving.tellOnce(
        () => cart.pricing.status === 'current',
        () => panelStore.hide(panel),
      ),
    );
  }

  // An incentive that has no item, or an item without a code, gets no card. The place in the list
  // can serve as the key because the cards keep no state that could end up on the wrong one.
  return (
    <View role="dialog" aria-label="领券" style={styles.panel}>
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={styles.title}>
          {plan.slug}
        </Text>
        <PanelCloseButton onPress={() => panelStore.hide()} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        {plan.incentives?.map(
          ({ incentive_item: item }, place) =>
            item && 'code' in item && <MallCouponCard key={place} coupon={item} />,
        )}
      </ScrollView>
      <Button title="一键领取" isBold sender={receiving} style={styles.button} onPress={receive} />
    </View>
  );
}

/**
 * The condition and the date line are optional. The !! turns an empty string into false, since
 * React Native takes bare text only inside a Text and not in a View.
 */
function MallCouponCard({ coupon }: { coupon: Voucher }) {
  const dateLine = getDateLine(coupon);
  return (
    <View style={styles.card}>
      <View style={styles.worth}>
        <LargePrice
          sum={coupon.discount_amount}
          style={styles.currency}
          digitsStyle={styles.amount}
        />
        {!!coupon.condition_display && <Text style={styles.note}>{coupon.condition_display}</Text>}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {coupon.title}
        </Text>
        {!!dateLine && <Text style={styles.note}>{dateLine}</Text>}
      </View>
    </View>
  );
}

/**
 * With few coupons the panel is as high as its content. Past 546 the scroll area gives way, so the
 * title and the button stay in view while the cards scroll.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: 546, backgroundColor: colors.wash },
  titleRow: {
    height: 54,
    paddingHorizontal: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  button: { margin: space.medium },
  card: {
    alignSelf: 'center',
    width: scaleSize(345),
    height: 92,
    marginTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.white,
  },
  worth: { width: 100, alignItems: 'center', borderRightWidth: 1, borderColor: colors.line },
  currency: { fontSize: fontSize.body, fontWeight: '700', color: colors.accent },
  amount: { fontSize: 28 },
  texts: { flex: 1, gap: 6, paddingHorizontal: space.medium },
  note: { fontSize: 11, color: colors.textFaint },
});
