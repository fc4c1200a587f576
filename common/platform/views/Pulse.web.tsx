import { StyleSheet, View, type ViewStyle } from 'react-native';
import { PULSE_MS, type PulseProps } from './Pulse.types';

/** The browser's own animation: `Animated` would redraw at every frame, just while a list loads. */
export function Pulse({ size, color }: PulseProps) {
  return <View style={[styles.disc, { borderRadius: size / 2, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  disc: {
    flex: 1,
    animationKeyframes: [
      { from: { opacity: 1, transform: 'scale(0)' }, to: { opacity: 0, transform: 'scale(1)' } },
    ],
    animationDuration: `${PULSE_MS}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
