/*
 * Lays out one row of a price summary: tag, label and extras on the left, and a note or a sum
 * pushed to the right edge by `marginLeft: 'auto'`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { priceText, type Sum } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { SmallTag } from '../SmallTag';

interface Props {
  label: string;
  tag?: string;
  amount?: Sum;
  /**
   * Changes the prefix from '¥' to '-¥' and the colour; the amount itself is passed on with its
   * sign untouched.
   */
  isDiscount?: boolean;
  /** In place of the amount. */
  note?: Maybe<string>;
  afterLabel?: ReactNode;
  afterAmount?: ReactNode;
}

export function AmountRow({ label, tag, amount, isDiscount, note, ...props }: Props) {
  // An empty note counts as none and gives way to the amount. The note's style comes last, so its
  // faint colour wins over the discount's accent.
  return (
    <View style={styles.row}>
      {!!tag && <SmallTag text={tag} />}
      <Text style={styles.label}>{label}</Text>
      {props.afterLabel}
      <Text style={[styles.amount, isDiscount && styles.discount, !!note && styles.note]}>
        {note || priceText(amount, isDiscount ? '-¥' : '¥')}
      </Text>
      {props.afterAmount}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.medium,
  },
  label: { fontSize: fontSize.body, color: colors.textSoft },
  amount: { marginLeft: 'auto', fontSize: fontSize.body, color: colors.text },
  discount: { color: colors.accent },
  note: { fontSize: 13, color: colors.textFaint },
});
