import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { useScrollEffect } from './feedHooks';

/** White on the dark header, and dark once the white bar has come. A colour itself can't fade. */
export function TwoTone({ children }: { children(color: string): ReactNode }) {
  const opacity = useScrollEffect([0, 1]);

  return (
    <View>
      {children(colors.white)}
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
        {children(colors.text)}
      </Animated.View>
    </View>
  );
}
