import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';

/** Two columns with a thin line between them. */
export function Halves({
  left,
  right,
  style,
}: {
  left: ReactNode;
  right: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.half}>{left}</View>
      <View style={styles.line} />
      <View style={styles.half}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, alignItems: 'center' },
  line: { width: 1, height: 32, backgroundColor: colors.line },
});
