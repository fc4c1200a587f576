/*
 * One looping progress drives both size and opacity: at 0.5 the disc has half its size and half
 * its opacity.
 */
import { Animated } from 'react-native';
import { useLoop } from '../../ui/useLoop';
import { PULSE_MS, type PulseProps } from './Pulse.types';

export function Pulse({ size, color }: PulseProps) {
  const progress = useLoop(PULSE_MS);
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const disc = { flex: 1, borderRadius: size / 2, backgroundColor: color };
  return <Animated.View style={[disc, { opacity, transform: [{ scale: progress }] }]} />;
}
