/*
 * Draws the bar with the sum to pay and the pay button, or the success badge once it is paid. It
 * keeps no state: the caller's `state` picks the button's title and decides whether it can be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';
import type { PayState } from '../kit/Payment';
import { PaymentSuccessBadge } from './PaymentSuccessBadge';

/**
 * The type demands a title for each `PayState`. "paid" needs none, since the bar returns before it
 * looks one up.
 */
const TITLES: Record<PayState, string> = {
  free: '立即支付',
  requesting: '支付中...',
  inApp: '支付中...',
  checking: '查询支付结果...',
  overdue: '查询支付结果...',
};

interface Props {
  label: string;
  /** Null until it is known. */
  price: number | null;
  state: PayState | 'paid';
  /** The page has a spinner of its own while she pays. */
  isCovered?: boolean;
  onPay(): void;
}

export function PayBar({ label, price, state, isCovered, onPay }: Props) {
  if (state === 'paid') {
    return (
      <ActionBar>
        <PaymentSuccessBadge style={styles.label} />
      </ActionBar>
    );
  }
  // Only the state disables the button. A null price doesn't, so `onPay` can be called while the
  // sum still reads 计算中... and has to cope with that.
  const isUnderWay = state !== 'free';
  return (
    <ActionBar>
      <View style={styles.row}>
        <Text style={styles.label}>
          {label}
          {price === null ? '计算中...' : <Text style={styles.price}>¥{price}</Text>}
        </Text>
        <Button
          title={TITLES[state]}
          disabled={isUnderWay}
          isBusy={isUnderWay && !isCovered}
          style={isUnderWay && styles.busy}
          onPress={onPay}
        />
      </View>
    </ActionBar>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: fontSize.body, color: colors.text },
  price: { fontSize: fontSize.title, fontWeight: '600', color: colors.accent },
  // Its title or spinner tells enough.
  busy: { opacity: 1 },
});
