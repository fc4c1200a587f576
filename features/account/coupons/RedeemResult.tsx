/*
 * Draws what became of an exchange code: a picture, a line from `describeRedemption`, one button
 * and, unless a named thing was exchanged, a heading. The button hands the new coupon to
 * `goCoupon` where there is one and calls `resetResult` otherwise. It keeps no state, so
 * everything on it follows from `result`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { describeRedemption, type Redemption } from './redemption';
import type { WalletEntry } from './WalletEntry';

const SUCCESS = require('@/assets/images/alert/contract_success.svg');
const FAILURE = require('@/assets/images/alert/fail.svg');

interface Props {
  result: Redemption;
  resetResult(): void;
  goCoupon(coupon: WalletEntry): void;
}

export function RedeemResult({ result, resetResult, goCoupon }: Props) {
  const { success, exchange_name, promo_code } = result;
  // The name wins over the promo code, as it does in `describeRedemption`. A success with
  // `exchange_name: '会员卡'` thus gets the button 返回, even if it carried a promo code too.
  const coupon = success && !exchange_name ? promo_code : null;
  return (
    <View style={styles.view}>
      <AppImage source={success ? SUCCESS : FAILURE} style={styles.picture} />
      {!exchange_name && (
        <Text style={styles.heading}>{success ? '优惠券兑换成功' : '优惠券兑换失败'}</Text>
      )}
      <Text style={styles.line}>{describeRedemption(result)}</Text>
      <Button
        title={coupon ? '立即使用' : '返回'}
        isOutlined={!success}
        style={styles.button}
        onPress={coupon ? () => goCoupon(coupon) : resetResult}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { paddingTop: 90, paddingHorizontal: 40, alignItems: 'center', gap: space.medium },
  picture: { width: 60, height: 60 },
  heading: { fontSize: fontSize.title, fontWeight: '600', color: colors.text },
  line: { fontSize: fontSize.body, lineHeight: 22, color: colors.textFaint, textAlign: 'center' },
  button: { width: 200, marginTop: space.large },
});
