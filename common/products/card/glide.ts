import { Animated } from 'react-native';
import { useNativeDriver } from '../../ui/motion/fadeTo';

/** An eased step that isn't counted as an interaction, during which lists would draw no rows. */
export const glide = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, isInteraction: false, useNativeDriver });
