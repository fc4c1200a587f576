import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';

/** A grey box that points at what stands above it: from its middle, or this far from the left. */
export function Bubble({ pointerAt, children }: PropsWithChildren<{ pointerAt?: number }>) {
  return (
    <View style={styles.bubble}>
      <View style={[styles.pointer, { left: pointerAt ?? '50%' }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    marginTop: 4,
    gap: 12,
    padding: 12,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  pointer: {
    position: 'absolute',
    top: -5,
    width: 10,
    height: 10,
    marginLeft: -5,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.wash,
  },
});
