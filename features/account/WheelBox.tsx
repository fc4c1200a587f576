/*
 * Draws a form value as a pressable frame; the caller keeps the value and opens the wheel in
 * `onPress`.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /**
   * An empty string shows the placeholder instead, in the faint colour.
   */
  text: string;
  /** What the wheel is for. */
  label: string;
  placeholder?: string;
  /**
   * Blocks the press, greys the value and leaves out the sort icon, so the box no longer looks
   * like something to open.
   */
  isLocked?: boolean;
  onPress(): void;
}

/** A framed value that opens the wheel. */
export function WheelBox({ text, label, placeholder, isLocked, onPress }: Props) {
  return (
    <Touchable aria-label={label} disabled={isLocked} style={styles.box} onPress={onPress}>
      <Text style={[styles.value, (!text || isLocked) && styles.faint]}>{text || placeholder}</Text>
      {!isLocked && <Icon name="sort" color={colors.textFaint} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 48,
    paddingHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: radius.small,
    borderColor: '#ddd',
  },
  value: { flex: 1, fontSize: fontSize.body, color: colors.text },
  faint: { color: colors.textFaint },
});
