/** Numbers and times of an order and of its refund. */
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/common/copyText';
import { colors, fontSize, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { Maybe, Member } from '@/stores/records';
import { MallOrderLineItem } from '../checkout/MallOrderLineItem';
import type { MallOrder } from '../checkout/mallOrderFlow';
import { getGatewayName, isUnpaid, ORDER_TIME } from './orderRules';

export function MallOrderInfo({ order }: { order: MallOrder }) {
  const method = !isUnpaid(order) && getGatewayName(order.payment?.gateway);
  return (
    <View style={styles.facts}>
      <NumberRow label="订单编号" number={order.order_number} />
      <Text style={styles.fact}>下单时间：{formatDate(order.created_at, ORDER_TIME)}</Text>
      {!!method && <Text style={styles.fact}>支付方式：{method}</Text>}
      {!!order.paid_at && (
        <Text style={styles.fact}>支付时间：{formatDate(order.paid_at, ORDER_TIME)}</Text>
      )}
    </View>
  );
}

export function MallOrderRefund({ refund }: { refund: Member<MallOrder, 'mall_refund'> }) {
  return (
    <View>
      <Text style={styles.title}>{' 售后信息 '}</Text>
      {refund.items?.map((item, place, items) => (
        <MallOrderLineItem
          key={place}
          item={item}
          afterSale
          hiddenBorderBottom={place === items.length - 1}
        />
      ))}
      {!!refund.no && (
        <View style={styles.facts}>
          <Text style={styles.fact}>退款总额：{refund.refund_price}</Text>
          <NumberRow label="退款编号" number={refund.no} />
        </View>
      )}
    </View>
  );
}

function NumberRow({ label, number }: { label: string; number: Maybe<string> }) {
  async function copy() {
    const isCopied = await copyText(number ?? '');
    rootStores.appStore.showToastWithOpacity(isCopied ? '复制成功' : '复制失败');
  }

  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.fact, styles.number]}>
        {label}：{number}
      </Text>
      <SmallButton title="复制" style={styles.copy} onPress={copy} />
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 10, padding: space.medium },
  fact: { fontSize: 13, color: colors.textSoft },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { maxWidth: 260 },
  copy: { height: 22 },
  title: {
    marginTop: space.medium,
    marginLeft: 12,
    fontSize: fontSize.body,
    fontWeight: '700',
    color: colors.text,
  },
});
