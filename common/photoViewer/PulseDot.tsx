import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { touchSlop } from '../platform/gestures/touchSlop';
import { colors } from '../theme';
import { useLoop } from '../ui/useLoop';

/** Marks a tagged spot on a photo. */
export function PulseDot({ onPress }: { onPress?: () => void }) {
  // One round for out and back: a sequence would need the script's thread at every turn.
  const beat = useLoop(2000);
  const [scale] = useState(() =>
    beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 2, 1] }),
  );

  return (
    <Pressable
      role="button"
      aria-label="查看标记"
      style={styles.area}
      onPress={onPress}
      {...touchSlop(20)}
    >
      <Animated.View style={[styles.ring, { transform: [{ scale }] }]} />
      <View style={styles.dot} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white },
});
