/*
 * Runs a chain of timed steps between full size and `SMALL`, in which the end of each step starts
 * the next.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { useNativeDriver } from './fadeTo';

const STEP_MS = 500;
const SMALL = 0.8;

/** A scale that shrinks and grows in turn. Once stopped, it ends its step and rests at full size. */
export function usePulse(startsPulsing = false) {
  const [scale] = useState(() => new Animated.Value(1));
  // A ref, so stopping causes no render; it is read as each step ends. Later changes of
  // `startsPulsing` have no effect.
  const isPulsing = useRef(startsPulsing);

  useEffect(() => {
    if (!isPulsing.current) return;
    const step = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: STEP_MS,
        isInteraction: false,
        useNativeDriver,
      }).start(({ finished }) => {
        // `stopAnimation` also calls back, and without this check the chain would go on after
        // unmounting.
        if (!finished) return;
        if (isPulsing.current) step(toValue === SMALL ? 1 : SMALL);
        else scale.setValue(1);
      });
    const cancelStart = afterInteractions(() => step(SMALL));
    return () => {
      cancelStart();
      scale.stopAnimation();
    };
  }, [scale]);

  const stopAnimated = () => {
    isPulsing.current = false;
  };
  return { scale, stopAnimated };
}
