import { useState } from 'react';
import { Animated } from 'react-native';
import { useLoop } from '../../ui/useLoop';
import { BEAT_MS, type BeatProps } from './Beat.types';

export function Beat({ style }: BeatProps) {
  // One round for out and back: a sequence would need the script's thread at every turn.
  const beat = useLoop(BEAT_MS);
  const [scale] = useState(() =>
    beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 2, 1] }),
  );
  return <Animated.View style={[style, { transform: [{ scale }] }]} />;
}
