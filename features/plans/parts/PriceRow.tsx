/*
 * Lays out one line of a price list, with room for an extra element after the value.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { look } from './look';

type Props = PropsWithChildren<{ label: string; end?: ReactNode; style?: StyleProp<ViewStyle> }>;

/** A label, and at the right its value. */
export function PriceRow({ label, end, style, children }: Props) {
  // The children are put inside a Text, so they should be text or nested Text, which inherits the
  // value's size and colour. Another kind of view belongs in `end`, which stands outside it.
  return (
    <View style={[look.row, styles.row, style]}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {children}
      </Text>
      {end}
    </View>
  );
}

/**
 * The value takes the width that is left and is cut to one line, so the fixed height holds.
 */
const styles = StyleSheet.create({
  row: { height: 27 },
  label: { marginRight: 12, fontSize: 13, color: colors.textSoft },
  value: { flex: 1, fontSize: 13, textAlign: 'right', color: colors.text },
});
