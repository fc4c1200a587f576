/*
 * Plays a vector animation once on mount, driven by one progress value from 0 to 1.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  line,
  moving,
  scaling,
  stage,
  stroke,
  trim,
  WHITE,
} from '@/common/ui/motion/animationShapes';
import { VectorAnimation } from '@/platform/views/VectorAnimation';

const { layer, sparks, animation } = stage(100, 100);

/** A disc grows, and a tick draws itself in it amid sparks. */
const TICK = animation([
  layer([
    line([-17, 1], [-5, 13], [18, -12]),
    trim(moving([29, 0], [70, 100])),
    stroke(WHITE, fixed(6)),
  ]),
  layer([disc(80), fill(ACCENT)], { s: scaling([0, 0], [29, 108], [50, 100]) }),
  ...sparks(8, ACCENT, () => ({
    dot: disc(5, moving([35, 0, -34], [85, 0, -47])),
    glow: moving([35, 0], [45, 100], [75, 100], [98, 0]),
  })),
]);

export function FeedbackAnimation() {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const runTo = (toValue: number, duration: number) =>
      Animated.timing(progress, {
        toValue,
        duration,
        isInteraction: false,
        useNativeDriver: false,
      });
    // The first leg covers 0.29 in 300 ms, matching the 29 in the keys of `TICK`, where the disc
    // is at its largest, 108, and the tick starts; the second covers the other 0.71 in 500 ms,
    // while the disc settles at 100.
    const run = Animated.sequence([runTo(0.29, 300), runTo(1, 500)]);
    run.start();
    // Stops the run if the panel goes before the 800 ms are over.
    return () => run.stop();
  }, [progress]);

  return <VectorAnimation source={TICK} progress={progress} style={styles.box} />;
}

const styles = StyleSheet.create({
  box: { width: 56, height: 56 },
});
