import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { VectorAnimation } from '@/common/platform/views/VectorAnimation';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  line,
  moving,
  scaling,
  stage,
  stroke,
  trim,
  WHITE,
} from '@/common/ui/motion/animationShapes';

const SPARKS = 8;

const { layer, animation } = stage(100, 100);

const spark = (_: unknown, place: number) =>
  layer([disc(5, moving([35, 0, -34], [85, 0, -47])), fill(place % 2 ? GOLD : ACCENT)], {
    r: fixed((place * 360) / SPARKS),
    o: moving([35, 0], [45, 100], [75, 100], [98, 0]),
  });

/** A disc grows, and a tick draws itself in it amid sparks. */
const TICK = animation([
  layer([
    line([-17, 1], [-5, 13], [18, -12]),
    trim(moving([29, 0], [70, 100])),
    stroke(WHITE, fixed(6)),
  ]),
  layer([disc(80), fill(ACCENT)], { s: scaling([0, 0], [29, 108], [50, 100]) }),
  ...Array.from({ length: SPARKS }, spark),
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
    const run = Animated.sequence([runTo(0.29, 300), runTo(1, 500)]);
    run.start();
    return () => run.stop();
  }, [progress]);

  return <VectorAnimation source={TICK} progress={progress} style={styles.box} />;
}

const styles = StyleSheet.create({
  box: { width: 56, height: 56 },
});
