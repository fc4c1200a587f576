import { StyleSheet, View, type ViewStyle } from 'react-native';
import { BEAT_MS, type BeatProps } from './Beat.types';

/** The browser's own animation: `Animated` would redraw each of a photo's points at every frame. */
export function Beat({ style }: BeatProps) {
  return <View style={[style, styles.beating]} />;
}

const styles = StyleSheet.create({
  beating: {
    animationKeyframes: [{ '50%': { transform: 'scale(2)' } }],
    animationDuration: `${BEAT_MS}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
