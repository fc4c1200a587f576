/*
 * Breaks the price of an order, or of the preview before there is one, into rows of sums, with the
 * shop's after-sale rules below. `getPriceSummary` supplies the sums, and `shown` withholds them
 * while the price isn't settled, so the rows stay in place without figures. The one piece of state
 * here is whether the shipping hint is open.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { Sum } from '@/common/yuan';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import type { MallOrderPreview } from '@/stores/orders/MallStore';
import { AmountRow } from './AmountRow';
import { getPriceSummary } from './getPriceSummary';
import type { MallOrder } from './mallOrderFlow';

interface Props {
  order: MallOrder | null;
  preview: MallOrderPreview | null;
  /** While the next price is awaited, the preview's rows only keep their room. */
  isPriced: boolean;
  /** Also for an order without a coupon. */
  keepsCouponRow: boolean;
  /** Without it the coupon can't be changed. */
  onCouponPress?(): void;
}

/**
 * As an observer it draws the rules again when `copyWritingStore` changes, for instance once they
 * have loaded.
 */
export const MallOrderPriceSummary = observer((props: Props) => {
  const { order, preview, onCouponPress } = props;
  // This may stay true after the hint itself has gone; the bubble checks for both.
  const [showsHint, setShowsHint] = useState(false);
  const { goods, shipping, tiered, coupon, noCouponText } = getPriceSummary(order, preview);
  // An order's sums are final and show at once, while a preview's wait for `isPriced`.
  const isKnown = !!order || props.isPriced;
  const shown = (amount: Sum) => (isKnown ? amount : null);
  // It comes from the preview even when there is an order. Without it neither the question mark
  // nor the bubble is drawn.
  const hint = preview?.shipping_fee_discount?.condition_hint;

  // Whether a row exists depends on the raw sums, not on `shown`, so a discount row doesn't vanish
  // while the next price is awaited. A coupon sum of 0 keeps its row before there is an order, as
  // that row is the way to choose one. Once the price is known, 0 gives `noCouponText`, and 20 is
  // shown as a discount of 20.
  return (
    <View>
      <View style={styles.amounts}>
        <AmountRow label="商品金额" amount={shown(goods)} />
        <AmountRow
          label="运费"
          amount={shown(shipping)}
          afterLabel={
            !!hint && (
              <Touchable
                {...touchSlop(20)}
                aria-label="运费说明"
                onPress={() => setShowsHint(!showsHint)}
              >
                <Icon name="question-circle" size={15} color={colors.textFaint} />
              </Touchable>
            )
          }
        />
        {tiered !== 0 && <AmountRow tag="促" label="满折优惠" amount={shown(tiered)} isDiscount />}
        {(coupon !== 0 || !order || props.keepsCouponRow) && (
          <Touchable disabled={!onCouponPress} onPress={onCouponPress}>
            <AmountRow
              tag="券"
              label="优惠券"
              amount={shown(coupon)}
              isDiscount
              note={coupon === 0 && isKnown ? noCouponText : null}
              afterAmount={
                !!onCouponPress && <Icon name="arrow-forward" size={14} color={colors.textFaint} />
              }
            />
          </Touchable>
        )}
      </View>
      <View style={styles.rules}>
        <Text style={styles.rulesTitle}>商城售后规则</Text>
        {rootStores.copyWritingStore.mall?.after_sale_rules?.map((rule, place) => (
          <Text key={place} style={styles.rule}>
            {rule}
          </Text>
        ))}
      </View>
      {showsHint && !!hint && (
        <ShippingHintBubble message={hint} onClose={() => setShowsHint(false)} />
      )}
    </View>
  );
});

/**
 * The whole bubble is the button that closes it; the cross is just a picture.
 */
function ShippingHintBubble({ message, onClose }: { message: string; onClose(): void }) {
  return (
    <Touchable {...touchSlop(10)} style={styles.bubble} onPress={onClose}>
      <View style={styles.pointer} />
      <Icon name="close" size={14} color={colors.white} style={styles.close} />
      <Text style={styles.message}>{message}</Text>
    </Touchable>
  );
}

/**
 * Bubble and pointer share this colour, so that they look like one shape.
 */
const BUBBLE = '#444';

/**
 * The bubble is placed absolutely and drawn last, so it covers the rows without moving them. Its
 * pointer is a square of 8 turned by 45 degrees and raised by 4, half its height, so that its
 * upper corner sticks out as an arrow.
 */
const styles = StyleSheet.create({
  amounts: { paddingVertical: space.small, borderTopWidth: 12, borderColor: colors.wash },
  rules: { gap: 6, padding: space.medium, borderTopWidth: 12, borderColor: colors.wash },
  rulesTitle: { fontSize: 13, fontWeight: '600', color: colors.textSoft },
  rule: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  bubble: {
    position: 'absolute',
    top: 100,
    right: 10,
    maxWidth: 220,
    paddingVertical: 12,
    paddingHorizontal: 22,
    borderRadius: radius.medium,
    backgroundColor: BUBBLE,
  },
  pointer: {
    position: 'absolute',
    top: -4,
    right: 12,
    width: 8,
    height: 8,
    transform: [{ rotate: '45deg' }],
    backgroundColor: BUBBLE,
  },
  close: { position: 'absolute', top: 4, right: 4 },
  message: { fontSize: fontSize.small, lineHeight: 18, color: colors.white, textAlign: 'center' },
});
