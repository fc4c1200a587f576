import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { device } from '../platform/device';
import { touchSlop } from '../platform/touchSlop';
import { colors } from '../theme';

/** Marks a tagged spot on a photo. */
export function PulseDot({ onPress }: { onPress?: () => void }) {
  const [beat] = useState(() => new Animated.Value(0));
  const [scale] = useState(() =>
    beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 2, 1] }),
  );

  useEffect(() => {
    // One timing for out and back: a sequence would need the script's thread at every turn.
    const pulse = Animated.loop(
      Animated.timing(beat, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: device.os !== 'web',
      }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [beat]);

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
