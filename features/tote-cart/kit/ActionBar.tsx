/*
 * Gives a bottom bar and the buttons to stand in it. ActionBar sets its children in a row with
 * gaps of 10, and each ActionButton has flex 1, so two of them share the width that is left
 * equally.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Text } from '@/common/ui/Text';
import { Touchable } from '@/common/ui/Touchable';

/** The row of buttons at the foot of this area's screens. */
export function ActionBar({ children }: PropsWithChildren) {
  return <BottomBar style={styles.bar}>{children}</BottomBar>;
}

interface Props {
  title: string;
  /**
   * Turns the accent fill into white with a grey border, and the bold white title into a plain
   * one.
   */
  isOutlined?: boolean;
  disabled?: boolean;
  /**
   * Stands ahead of the title, as after stands behind it, with gaps of 6.
   */
  before?: ReactNode;
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
}

/**
 * The rest, disabled and onPress among it, goes on to Touchable. The caller's style comes last in
 * the array, so it wins over the button's own.
 */
export function ActionButton({ title, isOutlined, before, after, style, ...props }: Props) {
  return (
    <Touchable
      aria-label={title}
      {...props}
      style={[styles.button, isOutlined && styles.outlined, style]}
    >
      {before}
      <Text style={[styles.title, isOutlined && styles.plain]}>{title}</Text>
      {after}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  button: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#ccc', backgroundColor: colors.white },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
  plain: { fontWeight: '400', color: colors.textSoft },
});
