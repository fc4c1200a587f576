import { Animated } from 'react-native';
import { device } from '../platform/device';

export const FADE_MS = 300;

/** Moves a value that drives opacity or position, off the script's thread where there is another. */
export function fadeTo(value: Animated.Value, toValue: number) {
  Animated.timing(value, {
    toValue,
    duration: FADE_MS,
    useNativeDriver: device.os !== 'web',
  }).start();
}
