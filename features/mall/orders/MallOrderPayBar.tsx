import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Spinner } from '@/common/ui/motion/Spinner';
import type { PayStatus } from '@/features/tote-cart/kit/order/OrderConfirmBar';

interface Props {
  action: 'pay' | 'track';
  payStatus: PayStatus;
  onCancel(): void;
  onPay(): void;
  onTrack(): void;
}

export function MallOrderPayBar({ action, payStatus, onCancel, onPay, onTrack }: Props) {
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

  const isQuerying = payStatus === 'QUERYING_PAY_RESULT';
  return (
    <ActionBar>
      {!isQuerying && (
        <ActionButton
          title="取消订单"
          isOutlined
          style={[styles.button, styles.first]}
          onPress={onCancel}
        />
      )}
      <ActionButton
        title={isQuerying ? '查询结果' : '立即支付'}
        after={
          payStatus !== 'BEFORE_PAY' && <Spinner type="circle" size={14} color={colors.white} />
        }
        style={[styles.button, isQuerying && styles.first]}
        onPress={onPay}
      />
    </ActionBar>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 0, flexBasis: 106 },
  first: { marginLeft: 'auto' },
});
