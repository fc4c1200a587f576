/*
 * Draws one of three things at the end of a card: a radio button while she is choosing, a button
 * to use the voucher, or a stamp that says why it is over. The first that applies wins, and if
 * none does, nothing is drawn. Radio and button both report through `onPress`.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { hasUseButton, isSameVoucher, type Voucher } from './Voucher';

/**
 * Keyed by the voucher's status. `words` describe the picture, since the stamp has no text of its
 * own beside it.
 */
const STAMPS: Record<string, { picture: number; words: string }> = {
  Used: { picture: require('@/assets/images/payments/stamp_used.webp'), words: '已使用' },
  Expired: { picture: require('@/assets/images/payments/stamp_expired.webp'), words: '已过期' },
};

interface Props<Item> {
  item: Item;
  /** She is choosing among the cards. */
  isUse?: boolean;
  /**
   * The voucher chosen now; the card that `isSameVoucher` matches with it is marked.
   */
  nowPromoCode?: Maybe<Voucher>;
  onPress?(item: Item): void;
}

/** The right-hand part of a `CouponCard`. */
export function CouponTail<Item extends Voucher>(props: Props<Item>) {
  const { item, isUse, nowPromoCode, onPress } = props;
  const press = () => onPress?.(item);

  // Comes first, so a card in a choice shows neither button nor stamp. A tap on the chosen card is
  // reported too, and the caller decides what it means.
  if (isUse) {
    const isChosen = isSameVoucher(item, nowPromoCode);
    return (
      <Touchable
        role="radio"
        aria-label={item.title ?? undefined}
        aria-checked={isChosen}
        style={styles.radio}
        onPress={press}
      >
        <ChoiceMark isChosen={isChosen} />
      </Touchable>
    );
  }
  if (hasUseButton(item)) {
    return (
      <Touchable style={styles.button} onPress={press}>
        <Text style={styles.words}>去使用</Text>
      </Touchable>
    );
  }
  // A missing status, or one without an entry in `STAMPS`, leaves the end of the card empty.
  const stamp = STAMPS[item.status ?? ''];
  if (!stamp) return null;
  return <AppImage source={stamp.picture} description={stamp.words} style={styles.stamp} />;
}

const styles = StyleSheet.create({
  radio: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 20 },
  button: {
    height: 28,
    marginRight: space.medium,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.accent,
  },
  words: { fontSize: fontSize.small, color: colors.white },
  stamp: { width: 58, height: 58, marginRight: 12 },
});
