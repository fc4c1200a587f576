import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { colors, layers, radius } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { useInsets } from '../ui/edges/useInsets';
import { ModalView } from '../ui/layers/ModalView';
import { FADE_MS, fadeTo } from '../ui/motion/fadeTo';
import { useIsAfter } from '../useIsAfter';
import { WheelPicker } from './WheelPicker';

interface Props extends Omit<ComponentProps<typeof WheelPicker>, 'onTurn'> {
  visible: boolean;
}

/** Enough to take the sheet and its shadow out of sight. */
const TRAVEL = 360;

/**
 * Slides the picker in at the bottom. Nothing is dimmed, as the screen above shows her tips. A tap there
 * takes what she has turned the wheels to, and only that: a form's button would send the value before.
 */
export function PickerSheet({ visible, ...picker }: Props) {
  const { config, onConfirm, onCancel } = picker;
  const [turned, setTurned] = useState<PickerValue[]>();
  const [offset] = useState(() => new Animated.Value(TRAVEL));
  const [isGone, setGone] = useState(false);
  // Until then it may be the second tap on the field that opened it.
  const hasComeIn = useIsAfter(FADE_MS);
  const { bottom } = useInsets();

  useEffect(() => {
    fadeTo(offset, visible ? 0 : TRAVEL);
    if (visible) {
      // It would cover the wheels.
      keyboard.dismiss();
      return;
    }
    const timer = setTimeout(() => setGone(true), FADE_MS);
    return () => clearTimeout(timer);
  }, [offset, visible]);

  if (isGone) return null;
  return (
    <ModalView level={layers.picker} isModal={visible} style={styles.layer}>
      {/* Until the sheet has gone: the second half of a double tap would press what lies under it. */}
      <Touchable
        activeOpacity={1}
        role="none"
        disabled={!visible || !hasComeIn}
        aria-label="收起"
        style={styles.beside}
        onPress={() => (turned ? onConfirm(turned) : onCancel())}
      />
      <Animated.View
        role="dialog"
        style={[
          styles.sheet,
          !visible && styles.leaving,
          { paddingBottom: bottom, transform: [{ translateY: offset }] },
        ]}
      >
        <WheelPicker
          {...picker}
          onTurn={(values) => {
            setTurned(values);
            config.actions?.onSelected?.(values);
          }}
        />
      </Animated.View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: layers.picker, pointerEvents: 'box-none' },
  // A browser would let taps through while it is disabled.
  beside: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.12)',
  },
  leaving: { pointerEvents: 'box-only' },
});
