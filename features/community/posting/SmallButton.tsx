/*
 * A compact button of fixed size, filled by default or outlined, built on `Touchable`. What it
 * does not use for its looks is passed straight on, so `Touchable` gets `onPress` and `disabled`.
 */
import { StyleSheet } from 'react-native';
import { touchSlop } from '@/common/platform/gestures/touchSlop';
import { colors, fontSize } from '@/common/theme';
import type { ButtonProps } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

type Props = Pick<ButtonProps, 'title' | 'onPress' | 'disabled' | 'isOutlined' | 'style'>;

/** For the end of a row or of the title bar. */
export function SmallButton({ title, isOutlined, style, ...props }: Props) {
  // Later styles win: a disabled outlined button turns grey but keeps its border and dark title,
  // and the caller's `style` overrides them all.
  return (
    <Touchable
      {...props}
      {...touchSlop(8)}
      style={[styles.button, isOutlined && styles.outlined, props.disabled && styles.grey, style]}
    >
      <Text style={[styles.title, isOutlined && styles.darkTitle]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 75,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#ccc', backgroundColor: colors.white },
  grey: { backgroundColor: '#ccc' },
  title: { fontSize: fontSize.small, color: colors.white },
  darkTitle: { color: colors.textSoft },
});
