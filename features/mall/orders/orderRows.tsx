/** The plain rows of an order's page. */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { CustomerService } from '@/common/customerService/CustomerService';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { CountDownTimer } from '@/common/ui/motion/CountDownTimer';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { Maybe, Member } from '@/stores/records';
import type { MallOrder } from '../checkout/mallOrderFlow';
import { getOrderState, ORDER_TIME } from './orderRules';

export function StateBand({ order, onTimeUp }: { order: MallOrder; onTimeUp(): void }) {
  const state = getOrderState(order);
  return (
    <View style={styles.band}>
      {state && (
        <View style={styles.state}>
          <Icon name={state.isSent ? 'check-circle' : 'clock'} size={22} color={colors.white} />
          <Text role="heading" style={styles.stateText}>
            {state.text}
          </Text>
        </View>
      )}
      {state?.barAction === 'pay' && (
        <Text style={styles.timeLeft}>
          剩余
          <CountDownTimer
            type="MM"
            time={order.expected_cancel_at}
            style={styles.timeLeft}
            onEnd={onTimeUp}
          />
          分钟自动关闭
        </Text>
      )}
    </View>
  );
}

interface LogisticsProps {
  scan: Maybe<Member<MallOrder, 'outbound_label_scans'>>;
  onPress(): void;
}

export function MallOrderLatestLogistics({ scan, onPress }: LogisticsProps) {
  if (!scan) return null;
  return (
    <Touchable style={[styles.row, styles.line]} onPress={onPress}>
      <Line at="bottom" />
      <AppImage
        source={require('@/assets/images/mall/express.svg')}
        description=""
        style={styles.icon}
      />
      <View style={styles.texts}>
        <PhoneLinkText style={styles.text}>{scan.carrier_message}</PhoneLinkText>
        <Text style={styles.faint}>{formatDate(scan.carrier_updated_at, ORDER_TIME)}</Text>
      </View>
      <Icon name="arrow-forward" size={16} color={colors.textFaint} />
    </Touchable>
  );
}

export function MallOrderAddress({ address }: { address: MallOrder['shipping_address'] }) {
  if (!address) return null;
  return (
    <View style={styles.row}>
      <Icon name="pin" size={22} />
      <View style={styles.texts}>
        <Text style={styles.receiver}>{[address.full_name, address.telephone].join('  ')}</Text>
        <Text style={styles.text}>
          {[address.state, address.city, address.district, address.address_1].join('')}
        </Text>
      </View>
    </View>
  );
}

export const ServiceRow = observer(() => (
  <Touchable style={styles.row} onPress={() => CustomerService.toCustomerService()}>
    <AppImage
      source={require('@/assets/images/product/customer_service.svg')}
      description=""
      style={styles.icon}
    />
    <Text style={styles.service}>在线客服</Text>
    <Text style={styles.faint}>
      {rootStores.copyWritingStore.mall?.customer_service_working_time}
    </Text>
  </Touchable>
));

const styles = StyleSheet.create({
  band: {
    minHeight: 72,
    gap: 6,
    paddingHorizontal: 20,
    paddingBottom: 20,
    justifyContent: 'center',
    backgroundColor: colors.accent,
  },
  state: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  stateText: { fontSize: 20, fontWeight: '700', color: colors.white },
  timeLeft: { fontSize: 13, color: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: space.medium,
    paddingVertical: space.medium,
  },
  line: { paddingBottom: space.medium + StyleSheet.hairlineWidth },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  receiver: { fontSize: 15, fontWeight: '600', color: colors.text },
  text: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
  service: { flex: 1, fontSize: fontSize.body, color: colors.text },
  faint: { fontSize: fontSize.small, color: colors.textFaint },
});
