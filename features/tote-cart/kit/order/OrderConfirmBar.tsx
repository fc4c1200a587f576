/*
 * Draws the foot of an order: the time left to pay, the sum, and the buttons to cancel and to pay.
 * `payState` and `expectedCancelAt` together decide what shows: the first makes the buttons busy,
 * the second marks a pending order and brings the countdown and the cancel button. Taps and the
 * end of the countdown go to the caller, who does the paying and cancelling.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { CountDownTimer } from '@/common/ui/motion/CountDownTimer';
import { useCountDown } from '@/common/ui/motion/useCountDown';
import { Text } from '@/common/ui/text/Text';
import type { PayState } from '@/features/payments/kit/Payment';
import type { Maybe } from '@/stores/records';

/** Of the button that pays an order. */
export const BUSY_TITLES: Partial<Record<PayState | 'paid', string>> = {
  requesting: '提交中',
  inApp: '提交中',
  checking: '查询结果',
  overdue: '查询结果',
};

interface Props {
  payState: PayState | 'paid';
  /** Blank while the next one is awaited. */
  price?: Maybe<number | ''>;
  /** Of a pending order. */
  expectedCancelAt?: Maybe<string | number>;
  paymentText?: string;
  paymentButton?: string;
  onClickConfirm(): void;
  /**
   * Gets the text to ask her with. The bar itself doesn't ask, so the caller has to do so before
   * it cancels.
   */
  onClickCancel(question: string): void;
  /** The countdown has run out. */
  submitCancelOrder(): void;
}

/** The foot of an order screen. */
export function OrderConfirmBar({
  payState,
  price,
  expectedCancelAt,
  paymentText = '合计',
  paymentButton = '确认下单',
  onClickConfirm,
  onClickCancel,
  submitCancelOrder,
}: Props) {
  // Anything but 'free' is busy, 'paid' included. 'paid' has no entry in `BUSY_TITLES`, so the
  // button then keeps its usual title.
  const isBusy = payState !== 'free';
  // While a payment is looked up the cancel button goes, and the countdown below gets null in
  // place of an end time. In 'requesting' and 'inApp' the button stays but is disabled, and the
  // countdown keeps its end time.
  const canCancel = !!expectedCancelAt && payState !== 'checking' && payState !== 'overdue';
  // An empty text counts as a price here: the label stays and the pay button keeps its narrow
  // width while the sum is awaited. Only null and undefined remove the label, so a price of 0
  // shows as ¥0.
  const hasPrice = price !== null && price !== undefined;
  const secondsLeft = useCountDown(canCancel ? expectedCancelAt : null, submitCancelOrder);

  return (
    <>
      {secondsLeft > 0 && (
        <View style={styles.lock}>
          <Text style={styles.lockText}>已为你锁定库存，剩余支付时间</Text>
          <CountDownTimer time={expectedCancelAt} fontStyle={styles.time} />
        </View>
      )}
      <ActionBar>
        {hasPrice && (
          <Text style={styles.total}>
            {paymentText}：{price !== '' && <Text style={styles.amount}>¥{price}</Text>}
          </Text>
        )}
        {canCancel && (
          <ActionButton
            title="取消订单"
            isOutlined
            disabled={isBusy}
            style={[styles.fixed, styles.cancel]}
            onPress={() => onClickCancel('要取消本次订单？')}
          />
        )}
        <ActionButton
          title={BUSY_TITLES[payState] ?? (expectedCancelAt ? '继续支付' : paymentButton)}
          isBusy={isBusy}
          style={[styles.main, hasPrice && styles.fixed]}
          onPress={onClickConfirm}
        />
      </ActionBar>
    </>
  );
}

/**
 * Of two styles in a list the later wins: `cancel` narrows the basis that `fixed` sets from 112 to
 * 84, and the button may still shrink.
 */
const styles = StyleSheet.create({
  lock: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    backgroundColor: colors.tint,
  },
  lockText: { fontSize: fontSize.small, color: colors.textSoft },
  time: { fontSize: 13 },
  // On a narrow phone the buttons give way: a sum would break within its figures.
  total: { flex: 1, minWidth: 110, fontSize: fontSize.body, color: colors.text },
  amount: { fontSize: fontSize.title, fontWeight: '700', color: colors.accent },
  // Busy, it keeps its colour.
  main: { opacity: 1 },
  fixed: { flexGrow: 0, flexShrink: 1, flexBasis: 112 },
  cancel: { flexBasis: 84 },
});
