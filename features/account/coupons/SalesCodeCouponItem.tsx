/*
 * Draws one sales or referral code as a card that acts as a radio button, with its amount, its
 * title and a mark. The card doesn't know the other choices: the parent says through `isChosen`
 * whether it is the one, and gets the whole item back through `onPress`.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { WalletEntry } from './WalletEntry';

interface Props {
  item: WalletEntry;
  isChosen: boolean;
  onPress(item: WalletEntry): void;
}

/** What a sales or referral code takes off a plan, among the coupon cards. */
export function SalesCodeCouponItem({ item, isChosen, onPress }: Props) {
  // `priceText` only decides whether the ¥ is drawn. The amount itself is printed as it came, not
  // in the form that `priceText` gives it.
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      style={styles.card}
      onPress={() => onPress(item)}
    >
      <Text style={styles.amount}>
        {!!priceText(item.amount) && <Text style={styles.unit}>¥</Text>}
        {item.amount}
      </Text>
      <Text style={styles.title}>{item.title}</Text>
      <ChoiceMark isChosen={isChosen} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 88,
    marginTop: 12,
    marginHorizontal: space.medium,
    paddingRight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  amount: { width: 98, fontSize: 28, fontWeight: '600', color: colors.accent, textAlign: 'center' },
  unit: { fontSize: fontSize.body },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.text },
});
