import { StyleSheet } from 'react-native';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import type { PayState } from '@/features/payments/kit/Payment';
import { BUSY_TITLES } from '@/features/tote-cart/kit/order/OrderConfirmBar';

interface Props {
  action: 'pay' | 'track';
  state: PayState | 'paid';
  onCancel(): void;
  onPay(): void;
  onTrack(): void;
}

export function MallOrderPayBar({ action, state, onCancel, onPay, onTrack }: Props) {
  if (action === 'track') {
    return (
      <ActionBar>
        <ActionButton
          title="查看物流"
          isOutlined
          style={[styles.button, styles.first]}
          onPress={onTrack}
        />
      </ActionBar>
    );
  }

  const isBusy = state !== 'free';
  return (
    <ActionBar>
      <ActionButton
        title="取消订单"
        isOutlined
        disabled={isBusy}
        style={[styles.button, styles.first]}
        onPress={onCancel}
      />
      <ActionButton
        title={BUSY_TITLES[state] ?? '立即支付'}
        isBusy={isBusy}
        style={[styles.button, styles.main]}
        onPress={onPay}
      />
    </ActionBar>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 0, flexBasis: 106 },
  first: { marginLeft: 'auto' },
  // Busy, it keeps its colour.
  main: { opacity: 1 },
});
