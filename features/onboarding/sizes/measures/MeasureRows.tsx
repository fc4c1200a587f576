import { StyleSheet } from 'react-native';
import { useWheel, type WheelProps } from '@/common/picker/useWheel';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { PLACEHOLDER_COLOR } from '../../kit/PickerSelector';

interface RowProps {
  title: string;
  /** With its unit. Empty while she hasn't given it. */
  text: string;
}

interface PickerProps extends RowProps, WheelProps {
  disabled?: boolean;
}

/** A measure that she must give, on the wheel. */
export function SizePicker({ title, text, disabled, ...wheel }: PickerProps) {
  const { open } = useWheel(wheel);
  return (
    <Touchable disabled={disabled} style={styles.row} onPress={open}>
      <Text style={styles.title}>
        {title}
        <Text style={styles.star}>*</Text>
      </Text>
      <Text style={[styles.value, !text && styles.faint]}>{text || '点击选择'}</Text>
      <Icon name="sort" size={16} color={colors.textFaint} />
    </Touchable>
  );
}

interface CardProps extends RowProps {
  /** Changes only the look: she may have found a tape measure since. */
  isLocked?: boolean;
  onPress(): void;
}

/** A measure that has a screen of its own. */
export function SizeCard({ title, text, isLocked, onPress }: CardProps) {
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <Text style={[styles.title, isLocked && styles.faint]}>{title}</Text>
      <Text style={[styles.value, isLocked && styles.faint]}>{text}</Text>
      <Icon name={isLocked ? 'lock' : 'arrow-forward'} size={16} color={colors.textFaint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  title: { fontSize: fontSize.body, color: colors.textSoft },
  star: { color: colors.accent },
  value: { flex: 1, fontSize: fontSize.body, color: colors.text, textAlign: 'right' },
  faint: { color: PLACEHOLDER_COLOR },
});
