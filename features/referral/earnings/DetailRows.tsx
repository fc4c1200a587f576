/*
 * Lays out label and value pairs as rows, either large and underlined for a page or small and
 * tight for a card or dialog. InputRow gives a text field the same large look, so both kinds can
 * be stacked in one form. DetailRows returns a bare list without a wrapper, so the parent decides
 * how the rows are arranged.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { PAYMENT_METHODS } from '@/features/payments/kit/PAYMENT_METHODS';
import type { Maybe } from '@/stores/records';
import { WarningSign } from '../parts/WarningSign';

export type DetailRow = [label: Maybe<string>, value: Maybe<string>, sign?: 'alipay' | 'warning'];

interface Props {
  rows: readonly DetailRow[];
  /** Small rows of one line each, inside a card or a dialog. */
  isCompact?: boolean;
  /** For compact rows that she must be able to read whole. */
  wraps?: boolean;
}

/**
 * wraps follows isCompact unless given: large rows wrap, compact ones cut the value to one line. A
 * caller that passes both isCompact and wraps gets small rows with whole values.
 */
export function DetailRows({ rows, isCompact, wraps = !isCompact }: Props) {
  const size = isCompact ? styles.small : styles.large;
  return rows.map(([label, value, sign], place) => (
    <View key={place} style={[styles.row, isCompact ? styles.tight : styles.lined]}>
      {!isCompact && <Line at="bottom" />}
      <Text numberOfLines={1} style={[styles.label, size]}>
        {label}
      </Text>
      {sign === 'alipay' && <AppImage source={PAYMENT_METHODS.icon.ALIPAY} style={styles.logo} />}
      {sign === 'warning' && <WarningSign />}
      <Text
        numberOfLines={wraps ? undefined : 1}
        style={[styles.value, size, sign === 'warning' && styles.warning]}
      >
        {value}
      </Text>
    </View>
  ));
}

/** A row of the same look, whose value she types. */
export function InputRow({ label, ...input }: TextInputProps & { label: string }) {
  // The caller's props are spread first, so the label, the switched-off capitals and correction,
  // and the style set after them win over anything passed in.
  return (
    <View style={[styles.row, styles.lined]}>
      <Line at="bottom" />
      <Text style={[styles.label, styles.large]}>{label}</Text>
      <TextInput
        {...input}
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor="#ccc"
        style={[styles.value, styles.large, styles.input]}
      />
    </View>
  );
}

/**
 * The label never shrinks and its automatic right margin pushes sign and value to the right edge,
 * so a long value gives way first. The hairline of bottom padding in lined keeps room for the Line
 * drawn there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lined: {
    minHeight: 56,
    marginHorizontal: 20,
    paddingBottom: StyleSheet.hairlineWidth,
  },
  tight: { minHeight: 28 },
  large: { fontSize: fontSize.body },
  small: { fontSize: fontSize.small },
  label: {
    flexShrink: 0,
    marginRight: 'auto',
    paddingRight: space.medium,
    color: colors.textFaint,
  },
  value: { flexShrink: 1, color: colors.text, textAlign: 'right' },
  warning: { color: colors.accent },
  logo: { width: 18, height: 18 },
  input: { flex: 1, height: 55 },
});
