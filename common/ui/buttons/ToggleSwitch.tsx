/*
 * Draws a switch whose position belongs to the parent. A tap only reports the opposite of `isOn`;
 * once the parent passes the new value down, the track changes colour at once and the knob slides
 * over.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { colors, fontSize, space } from '../../theme';
import { fadeTo } from '../motion/fadeTo';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

export interface ToggleSwitchProps {
  label: string;
  /** Only a screen reader says it, where a row shows the name already. */
  hidesLabel?: boolean;
  isOn: boolean;
  /** Gets the position that she asks for. The switch moves only when `isOn` does. */
  onToggle?: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

const TRACK = { width: 42, height: 24 };
const KNOB = 20;
/**
 * The knob's way is 42 - 24 = 18 points. The padding of (24 - 20) / 2 = 2 on both sides leaves 38
 * inside, less the knob's 20, which is 18 too.
 */
const TRAVEL = TRACK.width - TRACK.height;
const SLIDE_MS = 180;

/** A switch after its label, alike on every platform. */
export function ToggleSwitch({ label, hidesLabel, isOn, onToggle, style }: ToggleSwitchProps) {
  const place = isOn ? TRAVEL : 0;
  // Created once and kept across renders. It starts at the present place, so a switch that is on
  // at first doesn't slide there.
  const [translateX] = useState(() => new Animated.Value(place));
  // What `fadeTo` returns becomes the effect's cleanup, run before the next slide and on unmount.
  useEffect(() => fadeTo(translateX, place, SLIDE_MS), [translateX, place]);

  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      {...touchSlop(8)}
      style={[styles.row, style]}
      onPress={() => onToggle?.(!isOn)}
    >
      {!hidesLabel && <Text style={styles.label}>{label}</Text>}
      <View style={[styles.track, isOn && styles.on]}>
        <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  label: { fontSize: fontSize.small, color: colors.textFaint },
  track: {
    ...TRACK,
    padding: (TRACK.height - KNOB) / 2,
    borderRadius: TRACK.height / 2,
    backgroundColor: '#e0e0e0',
  },
  on: { backgroundColor: '#ff8d68' },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
});
