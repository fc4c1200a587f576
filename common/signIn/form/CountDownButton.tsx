import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { serviceNow } from '@/platform/clocks';
import { colors, fontSize, radius } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { useCountDown } from '../../ui/motion/useCountDown';
import { Text } from '../../ui/text/Text';

interface Props {
  /** In seconds. */
  time: number;
  /** The label while it doesn't count. */
  text: string;
  disabled?: boolean;
  /** Answers whether the count is to start. */
  onPress?(): boolean;
  /** Returns the label for the seconds that are left; an empty one brings `text` back. */
  onChange?(seconds: number): string;
}

/** Asks for an SMS code, and then makes her wait. Sits in the lower right corner of its parent. */
export function CountDownButton({ time, text, disabled, onPress, onChange }: Props) {
  const [end, setEnd] = useState<number | null>(null);
  const seconds = useCountDown(end, () => setEnd(null));
  const isRunning = end !== null;
  const countLabel = isRunning && onChange?.(seconds);
  const isGrey = disabled || !!countLabel;

  const start = () => {
    // The count rounds down, and its first label is to be the full time.
    if (onPress?.()) setEnd(serviceNow() + time * 1000 + 999);
  };

  return (
    <Touchable
      disabled={disabled || isRunning}
      style={[styles.button, isGrey && styles.grey]}
      onPress={start}
    >
      <Text style={[styles.label, isGrey && styles.greyLabel]}>{countLabel || text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 7,
    width: 95,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: '#333',
  },
  grey: { backgroundColor: '#f0f0f0' },
  label: { fontSize: fontSize.small, color: colors.white },
  greyLabel: { color: '#999' },
});
