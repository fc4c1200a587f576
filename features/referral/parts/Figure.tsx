/*
 * Shows a bold value with an optional unit beside it and an optional caption below.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  value: Maybe<number | string>;
  unit?: string;
  caption?: string;
  size?: number;
  color?: string;
}

/** A bold number over what it counts. */
export function Figure({ value, unit, caption, size = 24, color = colors.text }: Props) {
  // The value is not tested for being empty, so 0 is shown as a figure. The unit is nested in the
  // value's Text, which keeps both on one line and passes the colour down, while size and weight
  // are set anew.
  return (
    <View style={styles.figure}>
      <Text style={[styles.value, { fontSize: size, color }]}>
        {value}
        {!!unit && <Text style={styles.unit}>{` ${unit}`}</Text>}
      </Text>
      {!!caption && <Text style={styles.caption}>{caption}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: 'center', gap: 4 },
  value: { fontWeight: '700' },
  unit: { fontSize: fontSize.small, fontWeight: '400' },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
});
