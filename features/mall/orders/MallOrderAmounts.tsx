import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText, readYuan, subtractYuan, toFen } from '@/common/yuan';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { AmountRow } from '../checkout/AmountRow';
import type { MallOrder } from '../checkout/mallOrderFlow';
import { isUnpaid } from './orderRules';

export function MallOrderAmounts({ order }: { order: MallOrder }) {
  const [more, setMore] = useState(false);
  const { summary } = order;
  const { subtotal, total_amount: total, promo_code_discount: coupon } = summary ?? {};
  const tiered = summary?.tiered_percent_discount?.discount_amount;
  const isKnown = readYuan(subtotal) !== null && readYuan(total) !== null;

  return (
    <View style={styles.amounts}>
      <Line at="top" />
      <AmountRow label="商品金额" amount={summary?.origin_total_amount} />
      {more && <AmountRow label="运费" amount={summary?.shipping_cost} />}
      {more && !!toFen(tiered) && <AmountRow label="满折优惠" amount={tiered} isDiscount />}
      {more && !!toFen(coupon) && <AmountRow label="优惠券" amount={coupon} isDiscount />}
      <View style={styles.closing}>
        {isKnown && (
          <Text style={styles.label}>
            共优惠 <Text style={styles.saved}>¥{subtractYuan(subtotal, total)}</Text>
          </Text>
        )}
        {!!priceText(total) && (
          <Text style={styles.label}>
            {isUnpaid(order) ? '合计' : '实际支付'}{' '}
            <Text style={styles.total}>{priceText(total)}</Text>
          </Text>
        )}
        <Touchable
          {...touchSlop(20)}
          aria-label="金额明细"
          aria-expanded={more}
          onPress={() => setMore(!more)}
        >
          <Icon name={more ? 'arrow-up' : 'arrow-down'} color={colors.textFaint} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  amounts: { paddingTop: 4 + StyleSheet.hairlineWidth },
  closing: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.small,
    paddingRight: 20,
  },
  label: { fontSize: 13, color: colors.text },
  saved: { color: colors.accent },
  total: { fontSize: fontSize.large, fontWeight: '700', color: colors.accent },
});
