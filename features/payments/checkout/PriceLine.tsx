/*
 * Lays out the rows of a price summary: a label with its sum, and the closing total. The styles
 * are exported because `PromoCodeRow` builds its row from them too, so a change here also moves
 * that row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  label: Maybe<string>;
  /** Undefined while it is awaited. Empty when it isn't known: then there is no line. */
  value: string | undefined;
  isAccented?: boolean;
  /** Before the value. */
  icon?: ReactNode;
}

export function PriceLine({ label, value, isAccented, icon }: Props) {
  // Only the empty string removes the line. Undefined keeps it with a blank value, so the rows
  // below don't jump when the sum arrives.
  if (value === '') return null;
  return (
    <View style={priceStyles.line}>
      <Text style={priceStyles.label}>{label}</Text>
      {icon}
      <Text style={[priceStyles.value, isAccented && priceStyles.accent]}>{value}</Text>
    </View>
  );
}

/** Closes a price summary, at the right. Without `saved` it tells only the total. */
export function TotalLine({ saved, total }: { saved: string | false; total: string }) {
  // `closing` comes after `line`, so its gap of 14 replaces the 6.
  return (
    <View style={[priceStyles.line, priceStyles.closing]}>
      <Line at="top" />
      {saved && <Text style={priceStyles.saved}>{saved}</Text>}
      <Text style={[priceStyles.value, priceStyles.total]}>{total}</Text>
    </View>
  );
}

/**
 * `line` sets a least height, so a row can grow with its content, while `closing` fixes its own at
 * 52.
 */
export const priceStyles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1, fontSize: fontSize.body, color: colors.textSoft },
  value: { fontSize: fontSize.body, color: colors.text },
  accent: { color: colors.accent },
  closing: {
    height: 52,
    marginTop: 4,
    justifyContent: 'flex-end',
    gap: 14,
    paddingTop: StyleSheet.hairlineWidth,
  },
  saved: { fontSize: fontSize.small, color: colors.textFaint },
  total: { fontWeight: '600' },
});
