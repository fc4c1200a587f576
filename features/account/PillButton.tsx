/*
 * Draws a small rounded button whose touch area is widened beyond its low shape.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { touchSlop } from '@/common/platform/gestures/touchSlop';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

/**
 * Half of this is the corner radius, so 26 gives 13 and fully round ends.
 */
export const PILL_HEIGHT = 26;

interface Props {
  title?: string | null;
  onPress(): void;
  /** Drawn pale. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `disabled` both blocks the press and adds the pale style. The caller's `style` comes last, so it
 * can override either of the others.
 */
export function PillButton({ title, onPress, disabled, style }: Props) {
  return (
    <Touchable
      {...touchSlop(10)}
      disabled={disabled}
      style={[styles.pill, disabled && styles.pale, style]}
      onPress={onPress}
    >
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: PILL_HEIGHT,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: colors.accent,
  },
  pale: { opacity: 0.4 },
  title: { fontSize: fontSize.small, fontWeight: '500', color: colors.white },
});
