/*
 * Draws a pressable block with a centred title, either filled with the accent colour or, when
 * outlined, white with a grey border and dark text. It keeps no state, so its look follows from
 * the props alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/Text';
import { Touchable } from '@/common/ui/Touchable';

interface Props {
  title: ReactNode;
  isOutlined?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** The button that ends a form or a screen, as wide as it is given room. */
export function WideButton({ title, isOutlined, disabled, style, onPress }: Props) {
  // Later styles win: the outline replaces the fill, `disabled` fades whichever look is there, and
  // the caller's `style` comes last and can override them all.
  return (
    <Touchable
      disabled={disabled}
      style={[styles.button, isOutlined && styles.outlined, disabled && styles.disabled, style]}
      onPress={onPress}
    >
      <Text style={[styles.title, isOutlined && styles.darkTitle]}>{title}</Text>
    </Touchable>
  );
}

/**
 * No width is set, so the parent's layout or the caller's `style` decides it.
 */
const styles = StyleSheet.create({
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#cccccc', backgroundColor: colors.white },
  disabled: { opacity: 0.3 },
  title: { fontSize: fontSize.body, color: colors.white },
  darkTitle: { color: colors.text },
});
