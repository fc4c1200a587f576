/*
 * Draws the balance card with its repay button, then an invitation to refer friends, then the
 * heading of the list. Balance and contracts are read from the customer store, so the card follows
 * a change there without new props. The referral amount and the state of the repayment come from
 * the parent, which also handles both taps.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';

interface Props {
  /** Null until the first page has told it. */
  referralAmount: number | null;
  /**
   * Also true between her tap and the payment itself, while the price is still awaited, as the
   * checkout isn't free by then.
   */
  isRepaying: boolean;
  /**
   * Can be reached only while the stored balance is negative, as the button is hidden otherwise.
   */
  onRepay(): void;
  onInvite(): void;
}

export const CreditAccountHeader = observer((props: Props) => {
  const { referralAmount, isRepaying, onRepay, onInvite } = props;
  // Has to be read during the render: this is what makes `observer` draw the card again when the
  // balance changes, for instance after `debtFlow` has lowered the debt.
  const { balance, enablePaymentContract } = rootStores.currentCustomerStore;
  // Salesmen get no invitation, nor does anyone whose amount is negative. The null check can't be
  // dropped, since `null >= 0` is true in JavaScript and the invitation would appear before any
  // amount is known. An amount of 0 does show it.
  const mayInvite =
    !rootStores.salesmanStore.salesman && referralAmount !== null && referralAmount >= 0;

  // A balance of -25 brings up the repay button; 0, 40 or a balance not yet known does not. While
  // she repays, the button stays visible but disabled, with a spinner, so that a second tap does
  // nothing. One entry in `enablePaymentContract` is enough for the contract badge.
  return (
    <View style={styles.header}>
      <View style={styles.card}>
        <AppImage
          source={require('@/assets/images/payments/credit_card.svg')}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.left}>
          <Text style={styles.label}>余额(元)</Text>
          <Text style={styles.balance}>{balance}</Text>
        </View>
        <View style={styles.right}>
          {enablePaymentContract.length > 0 && (
            <View style={styles.contract}>
              <AppImage
                source={require('@/assets/images/payments/contract_shield.svg')}
                style={styles.shield}
              />
              <Text style={styles.label}>已开通免密支付</Text>
            </View>
          )}
          {(balance ?? 0) < 0 && (
            <Touchable disabled={isRepaying} style={styles.pill} onPress={onRepay}>
              {isRepaying && <Spinner type="circle" size={12} color={colors.accent} />}
              <Text style={styles.pillTitle}>{isRepaying ? '还款中...' : '立即还款'}</Text>
            </Touchable>
          )}
        </View>
      </View>
      {mayInvite && (
        <View style={styles.referral}>
          <Text style={styles.invitation}>
            你通过邀请好友累积获得<Text style={styles.amount}>{referralAmount}元</Text>
            奖励金，继续邀请获得更多
          </Text>
          <Touchable style={[styles.pill, styles.outlined]} onPress={onInvite}>
            <Text style={styles.pillTitle}>邀请好友</Text>
          </Touchable>
        </View>
      )}
      <Text style={styles.heading}>账户明细</Text>
    </View>
  );
});

/**
 * `overflow` clips the picture, which fills the whole card, to the rounded corners. The
 * `minHeight` of the balance keeps its label from moving when the number arrives. The radius of
 * the pill is half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  header: { gap: 12, padding: space.medium, paddingBottom: 4 },
  card: {
    height: 120,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.accent,
  },
  left: { flex: 1, gap: 4 },
  right: { alignItems: 'flex-end', gap: 14 },
  label: { fontSize: fontSize.small, color: colors.white },
  balance: { minHeight: 46, fontSize: 32, fontWeight: '600', color: colors.white },
  contract: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shield: { width: 14, height: 14 },
  pill: {
    height: 30,
    paddingHorizontal: 14,
    flexDirection: 'row',
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  outlined: { borderWidth: 1, borderColor: colors.accent },
  pillTitle: { fontSize: 13, color: colors.accent },
  referral: {
    padding: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    borderRadius: radius.large,
    backgroundColor: colors.tint,
  },
  invitation: { flex: 1, fontSize: fontSize.small, lineHeight: 19, color: colors.textSoft },
  amount: { fontWeight: '600', color: colors.accent },
  heading: { marginTop: 12, fontSize: fontSize.large, fontWeight: '600', color: colors.text },
});
