import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Runs from 0 to 1 as a banner comes in. A height can't be moved by the native driver. */
export function useEntrance(useNativeDriver: boolean) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const config = { toValue: 1, duration: 200, easing: Easing.linear, useNativeDriver };
    const entrance = Animated.timing(progress, config);
    entrance.start();
    return () => entrance.stop();
  }, [progress, useNativeDriver]);

  return progress;
}
