/*
 * Shows three figures side by side, each a button with its own callback: closet, credit account
 * and coupons. AccountStatsBar pairs values with captions and handlers, and Figure draws one
 * column, including the badge for a debt. Nothing is fetched or kept here.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { cardStyle } from './cardStyle';

interface Props {
  closetCount: number;
  /**
   * A missing balance is shown as 0. A negative one is a debt.
   */
  balance: Maybe<number>;
  /** How many coupons and codes she holds. */
  promoCode: number;
  toCloset(): void;
  customerBonus(): void;
  coupon(): void;
}

export function AccountStatsBar(props: Props) {
  return (
    <View style={styles.bar}>
      <Figure value={props.closetCount} caption="愿望衣橱(款)" onPress={props.toCloset} />
      <View style={styles.line} />
      <Figure value={props.balance ?? 0} caption="信用账户(元)" onPress={props.customerBonus} />
      <View style={styles.line} />
      <Figure value={props.promoCode} caption="优惠券(张)" onPress={props.coupon} />
    </View>
  );
}

/**
 * The badge hangs on the sign alone: −35 is still shown as −35, with the debt picture at its
 * corner, while 0 and above get no picture. The picture's description puts the debt into words for
 * screen readers.
 */
function Figure({ value, caption, onPress }: { value: number; caption: string; onPress(): void }) {
  return (
    <Touchable style={styles.column} onPress={onPress}>
      <View style={styles.figure}>
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
        {value < 0 && (
          <AppImage
            source={require('@/assets/images/account/balance_badge.webp')}
            description="欠款"
            style={styles.debt}
          />
        )}
      </View>
      <Text style={styles.caption}>{caption}</Text>
    </Touchable>
  );
}

/**
 * The badge is placed against the figure and not the column, so it moves with the width of the
 * number. It is 28 wide and hangs 24 outside, which leaves 4 over the figure's right edge. The
 * three columns share the width equally through flex.
 */
const styles = StyleSheet.create({
  bar: { ...cardStyle, flexDirection: 'row', alignItems: 'center' },
  line: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: '#ddd' },
  column: { flex: 1, paddingVertical: 16, alignItems: 'center', gap: 4 },
  figure: { maxWidth: '90%' },
  value: { fontSize: 20, fontWeight: '600', color: colors.text },
  debt: { position: 'absolute', top: -9, right: -24, width: 28, height: 14 },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
});
