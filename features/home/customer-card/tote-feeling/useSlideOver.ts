/*
 * Swaps a view's content while it is invisible, with one opacity value that also drives the shift.
 */
import { useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { FADE_MS, useNativeDriver } from '@/common/ui/motion/fadeTo';

const SHIFT = 30;

/** A view that fades out to the right, changes, and comes back from there. */
export function useSlideOver() {
  const [slide] = useState(() => {
    const opacity = new Animated.Value(1);
    // At opacity 0.5 the view stands 15 to the right.
    const translateX = opacity.interpolate({ inputRange: [0, 1], outputRange: [SHIFT, 0] });
    const fade = (toValue: number, easing: EasingFunction) =>
      Animated.timing(opacity, { toValue, easing, duration: FADE_MS, useNativeDriver });

    return {
      style: { opacity, transform: [{ translateX }] },
      // Call it again only after `onBack`: a second fade on the same value would cut the first one
      // short.
      over(change: () => void, onBack: () => void) {
        fade(0, Easing.out(Easing.cubic)).start(() => {
          change();
          fade(1, Easing.in(Easing.cubic)).start(onBack);
        });
      },
    };
  });
  return slide;
}
