/*
 * Draws one open order in the list: its date, items, any overdue notice, prices and a button that
 * leads to the detail screen. The list price is added up here from the items, but the estimated
 * price comes from the service, order by order. It is asked for when the card mounts and again
 * after each refresh of the list, so it can arrive later than the rest.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { priceText, readYuan, totalYuan } from '@/common/yuan';
import { formatDate } from '@/platform/clocks';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import { Section, sectionStyles } from '../checkout/Section';
import { OrderItemStrip } from './OrderItemStrip';
import { getOrderItems, type OrderItem } from './orderItems';

interface Props {
  order: PendingOrder;
  navigation: AppNavigation;
  onPressPaymentPendingProduct(product: OrderItem['product']): void;
}

/**
 * Gives null until the first estimate arrives, which the card shows as still calculating. During a
 * later request the previous price stays on show.
 */
function useEstimate(order_id: string | null) {
  const [price, setPrice] = useState<number | null>(null);
  const estimate = useLoad(async () => {
    const data = await ask(SERVICE_TYPES.orders.QUERY_PAYMENT_PENDING_PREVIEW, { order_id });
    const estimated = readYuan(data.multi_tote_transaction_preview?.preview?.final_price);
    // Throwing skips `setPrice`, so an answer without a price doesn't wipe out an earlier one.
    if (estimated === null) throw 'No price';
    setPrice(estimated);
  });
  // `void` drops the result, because React takes what an effect returns for its cleanup function.
  useEffect(() => void estimate(), [estimate, order_id]);
  // The list screen emits this once refreshed orders are in the store.
  useEvent('pendingOrdersLoaded', estimate);
  return price;
}

export function PaymentPendingOrderCard({
  order,
  navigation,
  onPressPaymentPendingProduct,
}: Props) {
  const price = useEstimate(order.id);
  const items = getOrderItems(order);
  // Lines without a product are left out: full prices of 300 and 200 beside a line with no product
  // add up to 500. If the text comes out empty, its row isn't drawn.
  const fullPrice = priceText(
    totalYuan(items.flatMap(({ product }) => (product ? [product.full_price] : []))),
  );

  return (
    <Section style={sectionStyles.items}>
      <Text style={styles.date}>{formatDate(order.created_at, 'YYYY-MM-DD')}</Text>
      <OrderItemStrip data={items} onPress={onPressPaymentPendingProduct} />
      {!!order.overdue_surcharge_tips && (
        <View style={styles.row}>
          <AppImage
            source={require('@/assets/images/payments/overdue_alert.svg')}
            style={styles.icon}
          />
          <Text style={styles.tip}>{order.overdue_surcharge_tips}</Text>
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.prices}>
          <Text style={styles.label}>
            预估到手价：{price === null ? '计算中...' : <Text style={styles.price}>¥{price}</Text>}
          </Text>
          {!!fullPrice && <Text style={styles.fullPrice}>商品原价：{fullPrice}</Text>}
        </View>
        <Button
          title="去结算"
          style={styles.button}
          onPress={() => navigation.navigate('PaymentPendingDetail', { order })}
        />
      </View>
    </Section>
  );
}

/**
 * `prices` and `tip` have `flex: 1`, so long text wraps in the room that the button or icon
 * leaves.
 */
const styles = StyleSheet.create({
  date: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 14, height: 14 },
  tip: { flex: 1, fontSize: fontSize.small, color: '#c98a2b' },
  prices: { flex: 1, gap: 2 },
  label: { fontSize: 13, lineHeight: 24, color: colors.text },
  price: { fontSize: fontSize.large, fontWeight: '600', color: colors.accent },
  fullPrice: { fontSize: 11, color: colors.textFaint },
  button: { minWidth: 96, height: 36 },
});
