import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QUERY_MALL_ORDERS } from '@/api/groups/orders';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { payments } from '@/features/payments/kit/payments';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Answer } from '@/stores/records';
import { LineTexts } from '../checkout/MallOrderLineItem';
import { LinePhoto } from '../LinePhoto';
import { cancelMallOrder } from './cancelMallOrder';
import { getOrderState, toExpressParams } from './orderRules';

interface Props {
  order: Answer<typeof QUERY_MALL_ORDERS, 'orders'>;
  navigation: AppNavigation;
}

export const MallOrderCard = observer(({ order, navigation }: Props) => {
  const { id } = order;
  const state = getOrderState(order);
  const isBusy = state?.cardAction === 'pay' && payments.stateOf([`order ${id}`]) !== 'free';
  const lines = order.line_items ?? [];
  const only = lines.length === 1 ? lines[0] : undefined;

  return (
    <View testID={`mall-order-${id}`} style={styles.card}>
      <View style={styles.titleRow}>
        <Line at="bottom" />
        <Text numberOfLines={1} style={styles.number}>
          订单编号：{order.order_number}
        </Text>
        <Text style={[styles.state, order.mall_order_state === 'complete' && styles.complete]}>
          {state?.text}
        </Text>
      </View>
      <View style={styles.body}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          <Touchable
            aria-label="订单详情"
            style={[styles.lines, only && styles.oneLine]}
            onPress={() => navigation.navigate('MallMyOrdersDetail', { id })}
          >
            {lines.map(({ product }, place) => (
              <LinePhoto key={place} product={product} />
            ))}
            {only && (
              <LineTexts product={only.product} sizeName={getDisplaySizeName(only.size?.name)} />
            )}
          </Touchable>
        </ScrollView>
        <View style={styles.sum}>
          <Text style={styles.total}>{priceText(order.summary?.total_amount)}</Text>
          <Text style={styles.count}>共{lines.length}件</Text>
        </View>
      </View>
      {state?.cardAction === 'pay' && (
        <View style={styles.buttons}>
          <SmallButton
            title="取消订单"
            disabled={isBusy}
            style={styles.button}
            onPress={() => cancelMallOrder(id)}
          />
          <SmallButton
            title="去支付"
            disabled={isBusy}
            style={styles.button}
            look="accent"
            onPress={() => navigation.navigate('MallShoppingCartCheckOrder', { id })}
          />
        </View>
      )}
      {state?.cardAction === 'track' && (
        <View style={styles.buttons}>
          <SmallButton
            title="查看物流"
            style={styles.button}
            onPress={() => navigation.navigate('ExpressInformation', toExpressParams(order))}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: space.medium, backgroundColor: colors.white },
  titleRow: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  number: { flex: 1, fontSize: fontSize.small, color: colors.textSoft },
  state: { fontSize: 13, color: colors.accent },
  complete: { color: '#3aa675' },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  strip: { flexGrow: 1 },
  lines: { flexGrow: 1, minHeight: 96, flexDirection: 'row', gap: space.small },
  oneLine: { width: 240, gap: 12 },
  sum: { alignItems: 'flex-end', gap: 6 },
  total: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  count: { fontSize: fontSize.small, color: colors.textFaint },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, paddingBottom: 14 },
  button: { width: 80 },
});
