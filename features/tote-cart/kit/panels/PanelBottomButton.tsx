/*
 * Draws a panel's main button. Being pressed or disabled changes only its opacity, to 0.8 or 0.3,
 * and the disabled style comes last so that it wins over the pressed one.
 */
import { Pressable, StyleSheet } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/Text';

interface Props {
  buttonTitle: string;
  disabled?: boolean;
  didSelectedSize(): void;
}

export function PanelBottomButton({ buttonTitle, disabled, didSelectedSize }: Props) {
  // The wrapper drops the press event, so `didSelectedSize` runs without arguments, as its type
  // says. A disabled button doesn't call it.
  return (
    <Pressable
      role="button"
      disabled={disabled}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && styles.dimmed]}
      onPress={() => didSelectedSize()}
    >
      <Text style={styles.title}>{buttonTitle}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    marginHorizontal: space.medium,
    marginVertical: space.small,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  pressed: { opacity: 0.8 },
  dimmed: { opacity: 0.3 },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
});
