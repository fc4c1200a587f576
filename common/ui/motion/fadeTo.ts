import { Animated } from 'react-native';
import { device } from '@/platform/device/device';

export const FADE_MS = 300;

/** Opacity and transforms move off the script's thread where there is another. */
export const useNativeDriver = device.os !== 'web';

export function fadeTo(value: Animated.Value, toValue: number, duration = FADE_MS) {
  Animated.timing(value, { toValue, duration, useNativeDriver }).start();
}

export function springTo(value: Animated.Value, toValue: number) {
  Animated.spring(value, { toValue, useNativeDriver }).start();
}
