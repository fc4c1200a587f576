import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';
import { PAY_STATUS, type PayStatus } from './PAY_STATUS';
import { PaymentSuccessBadge } from './PaymentSuccessBadge';

const TITLES: Record<PayStatus, string> = {
  UNPAID: '立即支付',
  PROCESSING: '支付中...',
  QUERYPAYMENTRESULT: '查询支付结果...',
  PAID: '支付成功',
};

interface Props {
  label: string;
  /** Null until it is known. */
  price: number | null;
  state: PayStatus;
  canPay: boolean;
  onPay(): void;
}

export function PayBar({ label, price, state, canPay, onPay }: Props) {
  return (
    <ActionBar>
      <View style={styles.row}>
        <Text style={styles.label}>
          {label}
          {price === null ? '计算中...' : <Text style={styles.price}>￥{price}</Text>}
        </Text>
        <Button title={TITLES[state]} disabled={!canPay} onPress={onPay} />
        {state === PAY_STATUS.PAID && <PaymentSuccessBadge style={StyleSheet.absoluteFill} />}
      </View>
    </ActionBar>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: fontSize.body, color: colors.text },
  price: { fontSize: fontSize.title, fontWeight: '600', color: colors.accent },
});
