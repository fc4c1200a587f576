import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { colors, layers, radius } from '../theme';
import { useInsets } from '../ui/edges/useInsets';
import { FADE_MS, fadeTo } from '../ui/motion/fadeTo';
import { WheelPicker } from './WheelPicker';

interface Props extends ComponentProps<typeof WheelPicker> {
  visible: boolean;
  /** Another number starts the wheels afresh. */
  opening: number;
}

/** Enough to take the sheet and its shadow out of sight. */
const TRAVEL = 360;

/**
 * Slides the picker in at the bottom. Nothing is dimmed: the screen above stays in use, shows its
 * tips and decides itself which taps hide the picker.
 */
export function PickerSheet({ visible, opening, ...picker }: Props) {
  const [offset] = useState(() => new Animated.Value(TRAVEL));
  const [isGone, setGone] = useState(false);
  const { bottom } = useInsets();

  useEffect(() => {
    fadeTo(offset, visible ? 0 : TRAVEL);
    if (visible) {
      setGone(false);
      // It would cover the wheels.
      keyboard.dismiss();
      return;
    }
    const timer = setTimeout(() => setGone(true), FADE_MS);
    return () => clearTimeout(timer);
  }, [offset, visible]);

  if (isGone && !visible) return null;
  return (
    <Animated.View
      role="dialog"
      style={[
        styles.sheet,
        !visible && styles.leaving,
        { paddingBottom: bottom, transform: [{ translateY: offset }] },
      ]}
    >
      <WheelPicker key={opening} {...picker} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: layers.picker,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.12)',
  },
  leaving: { pointerEvents: 'box-only' },
});
